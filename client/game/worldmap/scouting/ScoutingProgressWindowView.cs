using Tessary.Client.Game.Inventory.InstantItems;

namespace Tessary.Client.Game.WorldMap.Scouting;

/// <summary>Shows the progress of the current scout. The parameter with which the window was opened is ignored.</summary>
public sealed class ScoutingProgressWindowView : TimeProgressWindow<object?>
{
    [Inject] private readonly IWorldMapScoutingModelGetters scouting = null!;
    [Inject] private readonly OpenTimeReductionWindowForScoutingCommand openTimeReduction = null!;
    [Inject] private readonly WorldMapInstantFinishScoutingCommand instantFinish = null!;

    protected override int TotalTime => scouting.ScoutData?.TotalTime ?? 0;

    protected override RemainingTime? RemainingTime => scouting.ScoutData?.RemainingTime;

    protected override void UpdateUIWithData(object? data)
    {
    }

    protected override void FinishNow() => instantFinish.Execute(scouting.ScoutData);

    protected override void OpenTimeReduction()
    {
        if (scouting.ScoutData is { } scout)
            openTimeReduction.Execute(scout);
    }

    [Inject]
    private void Initialize(WorldMapCurrentScoutUpdateSignal scoutUpdated) => Subscribe(scoutUpdated, scout =>
    {
        if (scout is null)
            Close();
    });
}
