using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Inventory;

namespace Tessary.Client.Game.Buildings.Evolving;

/// <summary>One entry in the list of an evolving building's stages.</summary>
public sealed record EvolvingBuildingStageViewData(
    string StageHeadline, ICityEntityConfig CityEntityConfig, int ReachedStageNumber, IItemConfig? InventoryItemConfig)
{
    /// <summary>Whether the player has the item that is needed to evolve the building.</summary>
    public bool IsEvolveItemAvailable { get; init; }

    /// <summary>
    /// Whether the next stage has a button for evolving the building. False if the building does not stand in the city.
    /// </summary>
    public bool ShouldShowButton { get; init; }

    public Action<EvolvingBuildingStageView>? EvolveButtonClicked { get; init; }

    public Action? EvolveAnimationFinished { get; init; }
}
