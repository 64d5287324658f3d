using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Inventory;

namespace Tessary.Client.Game.Buildings.Evolving;

/// <summary>What the list of an evolving building's stages shows for one stage.</summary>
public sealed record EvolvingBuildingStageViewData(
    string StageHeadline, ICityEntityConfig CityEntityConfig, int ReachedStageNumber, IItemConfig? InventoryItemConfig)
{
    /// <summary>The player holds the item that a stage takes.</summary>
    public bool IsEvolveItemAvailable { get; init; }

    /// <summary>The building stands in the city.</summary>
    public bool ShouldShowButton { get; init; }

    public Action<EvolvingBuildingStageView>? EvolveButtonClicked { get; init; }

    public Action? EvolveAnimationFinished { get; init; }
}
