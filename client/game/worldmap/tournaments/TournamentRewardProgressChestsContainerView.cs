namespace Tessary.Client.Game.WorldMap.Tournaments;

/// <summary>Contains the rows of chests. When all chests are won, a treasure appears beside the rows.</summary>
public sealed class TournamentRewardProgressChestsContainerView : Component
{
    private static readonly AnimatorKey TreasuresCompletedTrigger = "TreasureCompleted";

    [Wired] private readonly Animator animator = null!;

    private AnimatorKey? pendingTrigger;
    private bool hasStarted;

    public void SetCompleted()
    {
        if (hasStarted)
            animator.SetTrigger(TreasuresCompletedTrigger);
        else
            pendingTrigger = TreasuresCompletedTrigger;
    }

    protected override void OnStart()
    {
        hasStarted = true;
        if (pendingTrigger is { } trigger)
            animator.SetTrigger(trigger);
        pendingTrigger = null;
    }
}
