namespace Tessary.Client.Game.WorldMap.Tournaments;

/// <summary>Holds the rows of chests, and shows the treasure in their place when all are won.</summary>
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
