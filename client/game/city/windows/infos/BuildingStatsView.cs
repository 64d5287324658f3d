/*
 * Fills a panel with a building's picture, level and description, and with one view for each row
 * of its stats. SetEntityConfig sets the fixed parts and SetBuildingInfos the rows; neither calls
 * the other. Wired parts are nullable and skipped when absent, so a template may leave them out.
 */
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.City.Windows.Infos;

/// <summary>A building's picture, level, description and rows, wherever the template below it puts them.</summary>
public sealed class BuildingStatsView : Component
{
    [Wired] private readonly Image? buildingImage;
    [Wired] private readonly Text? levelNumberText;
    [Wired] private readonly Node? levelContainer;
    [Wired] private readonly Node? infoContainer;
    [Wired] private readonly Text? description;
    [Wired] private readonly Template? rowTemplate;
    [Inject] private readonly Container container = null!;
    [Inject] private readonly ICityEntityTemplateResolver pictures = null!;

    public void SetEntityConfig(ICityEntityConfig config)
    {
        buildingImage?.Sprite = pictures.GetStaticImageForCityEntity(config);
        // The level shows only if the building provides exactly 0 culture and is not
        // chapter-based; one that provides 5 culture hides it.
        levelContainer?.SetActive(config.Provisions.GetResource(ResourceType.CULTURE).Value == 0 && !config.IsChapterBased);
        levelNumberText?.Text = this._("Level %s", config.Level);
        description?.Text = config.Description;
    }

    public void SetBuildingInfos(IEnumerable<IBuildingInfoRow> rows)
    {
        if (infoContainer is null || rowTemplate is null)
            return;

        // The children are copied to an array first, so that destroying them cannot disturb the
        // loop.
        foreach (var old in infoContainer.Children.ToArray())
            old.DestroyNow();
        // Rows decide for themselves whether they appear, and a hidden row gets no view at all.
        foreach (var row in rows.Where(row => row.ShouldBeShown()))
            container.Instantiate<BuildingInfoRowView>(rowTemplate, infoContainer).SetBuildingInfo(row);
    }
}
