using Tessary.Client.Game.Events.Tiles;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events.Tutorial;

/// <summary>True if the board has no tool to collect. Checked when the whole board is loaded, and after each change.</summary>
public sealed class NoToolsVisibleOnTileBoardTrigger : EventTutorialStepTrigger
{
    [Inject] private readonly ITileEventDataProvider board = null!;

    private bool isLaidOut;

    protected override bool EvaluateCondition() => isLaidOut && !board.HasClearedToolRewardsOnBoard();

    [Inject]
    private void Listen(
        TileEventCellsSetSignal laidOut, TileEventCellsUpdatedSignal updated, TileEventCellColumnAddedSignal movedOn)
    {
        Subscribe(laidOut, () =>
        {
            isLaidOut = true;
            UpdateTrigger();
        });
        Subscribe(updated, _ => UpdateTrigger());
        Subscribe(movedOn, (_, _) => UpdateTrigger());
    }
}

public sealed class PlayerHasNoEventToolsTrigger : EventTutorialStepTrigger
{
    [Inject] private readonly IResourceModelDataProvider resources = null!;

    protected override bool EvaluateCondition() =>
        Array.TrueForAll(
            resources.GetResourceSet(ResourceSetId.TILE_EVENT_TOOLS), type => resources.GetResourceByType(type) == 0);

    [Inject]
    private void Listen(ResourcesUpdateSignal updated) => Subscribe(updated, _ => UpdateTrigger());
}
