using Tessary.Client.Game.Events.Merge;

namespace Tessary.Client.Game.Events.Tutorial;

/// <summary>A condition on the merge board. It is always false until the board has been set up.</summary>
public abstract class MergeBoardTriggerBase : EventTutorialStepTrigger
{
    private bool isLaidOut;

    [field: Inject]
    protected IMergeBoardModelDataProvider Board { get; } = null!;

    protected sealed override bool EvaluateCondition() => isLaidOut && IsDue();

    protected abstract bool IsDue();

    [Inject]
    private void Listen(
        MergeBoardCellsInitializedSignal initialized, MergeBoardCellsUpdatedSignal updated,
        MergeBoardOrdersUpdatedSignal ordersUpdated)
    {
        Subscribe(initialized, _ => Look());
        Subscribe(updated, _ => Look());
        Subscribe(ordersUpdated, Look);
    }

    private void Look()
    {
        isLaidOut = true;
        UpdateTrigger();
    }
}

public sealed class MergeBoardFullTrigger : MergeBoardTriggerBase
{
    protected override bool IsDue() => Board.GetNextPosition() < 0;
}

public sealed class MergeBoardNoCompatibleMergeablesTrigger : MergeBoardTriggerBase
{
    protected override bool IsDue() => !Board.HasCompatibleMergeables();
}

public sealed class MergeBoardOrderCompletableTrigger : MergeBoardTriggerBase
{
    protected override bool IsDue() => Board.GetOrders().Any(order => order.State == OrderState.COMPLETABLE);
}
