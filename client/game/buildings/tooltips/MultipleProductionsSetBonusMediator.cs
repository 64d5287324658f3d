/*
 * Shows a building's set bonus as a percentage and prepares the tooltip that gives the details.
 * Setup looks up the set building, then either hides the node or fills the text and hands the
 * tooltip a MultipleProductionSetBonusTooltipParam. The injected Initialize must run before Setup,
 * since it delivers the providers and the colours.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Sets;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Buildings.Tooltips;

public sealed class MultipleProductionSetBonusTooltip()
    : BaseTooltipWithParam<MultipleProductionSetBonusTooltipParam>(DialogConstants.MultipleProductionSetBonusTooltip);

public readonly record struct MultipleProductionSetBonusTooltipParam(IReadOnlyList<IResourceInfo> Bonuses, int AdjacencyCount);

/// <summary>Shows the bonus that a set gives to all products of a building. Hidden if the building has no such bonus.</summary>
public sealed class MultipleProductionsSetBonusMediator : Component
{
    [Wired] private readonly Text currentPercentage = null!;
    [Wired] private readonly MultipleProductionSetBonusTooltip tooltip = null!;

    private ISetBuildingsDataProvider sets = null!;
    private IResourceInfoDataProvider infos = null!;
    private FontColors colors = null!;

    public void Setup(ICityEntityConfig config, int adjacencyCount)
    {
        var building = sets.GetSetBuilding(config);
        // The pattern also fails for null, so a config without a set building is hidden just like
        // one that does not boost multiple production.
        Node.SetActive(building is { BoostsMultipleProduction: true });
        if (building is not { BoostsMultipleProduction: true })
            return;
        var bonus = building.GetCurrentProductionBonus(adjacencyCount);
        currentPercentage.Text = bonus.AsFormattedExtraPercentage();
        // A bonus of 0 is still shown, but in white.
        currentPercentage.Color = bonus > 0 ? colors.ExtraLightGreen : colors.White;
        // Uses the same adjacency count as the percentage above, so both describe the same
        // situation.
        tooltip.SetParam(new(infos.GetResourceInfoForBuildingSet(config, adjacencyCount), adjacencyCount));
    }

    [Inject]
    private void Initialize(
        ISetBuildingsDataProvider setBuildings, IResourceInfoDataProvider resourceInfos, ISettings settings)
    {
        sets = setBuildings;
        infos = resourceInfos;
        colors = settings.GetFontColors()!;
    }
}
