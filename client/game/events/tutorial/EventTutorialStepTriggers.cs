using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events.Tutorial;

/// <summary>A condition for showing a hint. Calls <see cref="TriggerUpdated"/> whenever its result changes.</summary>
public abstract class EventTutorialStepTrigger : SceneObjectWithSignalSubscriber
{
    public Action? TriggerUpdated { get; set; }

    public bool CanTrigger { get; private set; }

    protected override void OnStart() => UpdateTrigger();

    protected abstract bool EvaluateCondition();

    protected void UpdateTrigger()
    {
        if (EvaluateCondition() is var holds && holds == CanTrigger)
            return;
        CanTrigger = holds;
        TriggerUpdated?.Invoke();
    }
}

/// <summary>A condition for showing a hint. After each update of the seasonal events, the condition is checked again.</summary>
public abstract class PbcTriggerBase : EventTutorialStepTrigger
{
    [field: Inject]
    protected ICurrencyEventDataProvider CurrencyEvent { get; } = null!;

    [Inject]
    private void Listen(SeasonalEventsUpdatedSignal updated) => Subscribe(updated, UpdateTrigger);
}

public sealed class HasZeroTotalPbcTrigger : PbcTriggerBase
{
    protected override bool EvaluateCondition() => CurrencyEvent.GetTotalAccumulatedPaybackCurrency() == 0;
}

public sealed class HasMoreThanZeroTotalPbcTrigger : PbcTriggerBase
{
    protected override bool EvaluateCondition() => CurrencyEvent.GetTotalAccumulatedPaybackCurrency() > 0;
}

public sealed class HasEventCurrency2Trigger : PbcTriggerBase
{
    [Inject] private readonly IResourceModelDataProvider resources = null!;

    protected override bool EvaluateCondition() => resources.GetResourceByType(ResourceType.EVENT_CURRENCY_2) > 0;

    [Inject]
    private void Listen(ResourcesUpdateSignal updated) => Subscribe(updated, _ => UpdateTrigger());
}

/// <summary>True once the progress bar has finished an animation.</summary>
public sealed class HasSeenProgressTrigger : EventTutorialStepTrigger
{
    private bool hasSeen;

    protected override bool EvaluateCondition() => hasSeen;

    [Inject]
    private void Listen(CurrencyEventProgressBarAnimationFinishedSignal finished) => Subscribe(finished, () =>
    {
        hasSeen = true;
        UpdateTrigger();
    });
}
