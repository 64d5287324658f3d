/*
 * Fills a building panel through three separate calls: one for the config, one for the help badge
 * and one for the stat rows. Parts that a window may lack are nullable and skipped, so one
 * component serves several layouts. SetBuildingInfos replaces the old rows, giving each visible
 * one a view made from its own template or the shared one, and then refits the scroll view's
 * preferred height. Vertical scrolling is decided separately, whenever the scroll view reports a
 * change of value.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.City.Views.Looks;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Infos;

/// <summary>Shows a building's picture, level, description and stats. Not every window has all of these parts.</summary>
public sealed class BuildingStatsView : Component
{
    [Wired] private readonly Image? buildingImage, chapterImage;
    [Wired] private readonly Text? levelNumberText, description;
    [Wired] private readonly Node? levelContainer, infoContainer, chapterContainer, eventBuildingBannerImage;

    /// <summary>Shown while a neighbour's help lasts.</summary>
    [Wired] private readonly Node? helpBadge;

    [Wired] private readonly Template? rowTemplate;

    /// <summary>Scrolls the rows. Only set in templates that may be too small for all rows.</summary>
    [Wired] private readonly ScrollView? buildingDetailsScrollView;

    /// <summary>Whether this view is part of a tooltip. Some rows are shown only in tooltips.</summary>
    [Wired] private readonly bool isTooltip;

    [Inject] private readonly Container container = null!;
    [Inject] private readonly ICityEntityTemplateResolver pictures = null!;
    [Inject] private readonly ITechnologySectionSpriteProvider chapters = null!;
    [Inject] private readonly IEffectsModelDataProvider effects = null!;

    /// <param name="entity">The placed building, if there is one.</param>
    public void SetEntityConfig(ICityEntityConfig config, ICityEntity? entity = null)
    {
        buildingImage?.Sprite = CityPictures.ForCity(entity is null
            ? pictures.GetStaticImageForCityEntity(config) : pictures.GetStaticImageForCityEntity(entity, config));
        // A building that provides culture shows no level, and neither does a chapter-based one,
        // because its Level stands for a chapter and picks the chapter sprite below.
        levelContainer?.SetActive(config.Provisions.GetResource(ResourceType.CULTURE).Value == 0 && !config.IsChapterBased);
        levelNumberText?.Text = this._("Level %s", config.Level);
        description?.Text = config.Description;
        chapterContainer?.SetActive(config.IsChapterBased);
        if (config.IsChapterBased)
            chapterImage?.Sprite = chapters.GetSmallSpriteForSection(config.Level);
        eventBuildingBannerImage?.SetActive(config.IsEventBuilding);
    }

    public void SetEffectInfos(int entityId) =>
        helpBadge?.SetActive(effects.HasEffectOnEntity(EffectActionName.TIME_LIMITED_HELP, entityId));

    public void SetBuildingInfos(IEnumerable<IBuildingInfoRow> rows)
    {
        if (infoContainer is null)
            return;

        // The copy is needed because destroying a child changes the collection being walked.
        foreach (var old in infoContainer.Children.ToArray())
            old.DestroyNow();
        // The index counts hidden rows too: if the second of three rows is hidden, the views get 0
        // and 2.
        foreach (var (index, row) in rows.Index())
        {
            if (!(isTooltip ? row.ShouldBeShownInTooltip() : row.ShouldBeShown()))
                continue;
            // The row's own template wins over the shared one. With neither, the row is reported
            // and left out, and the loop goes on.
            if ((row.GetMediator() ?? rowTemplate) is { } template)
                container.Instantiate<AbstractBuildingInfoView>(template, infoContainer).SetBuildingInfo(row, index);
            else
                ErrorTracking.RecordException("RowMediatorNotFound", $"Mediator not found for row: {row.GetType().Name}");
        }

        AskForRoom();
    }

    protected override void OnWake() => buildingDetailsScrollView?.ValueChanged += _ => UpdateScrollingActive();

    private void AskForRoom()
    {
        if (buildingDetailsScrollView is not { Content: { } content } view)
            return;
        // The rebuild must come before the size is read, or the height would still be that of the
        // previous rows.
        Layout.RebuildNow(content);
        view.Node.GetOrAdd<LayoutElement>().PreferredHeight = content.Size.Y;
    }

    /// <summary>
    /// Runs only from the scroll view's own event, so the view cannot be null here. Content exactly
    /// as high as the viewport does not scroll.
    /// </summary>
    private void UpdateScrollingActive() => buildingDetailsScrollView!.Vertical =
        buildingDetailsScrollView.Content.Size.Y > buildingDetailsScrollView.Viewport.Size.Y;
}
