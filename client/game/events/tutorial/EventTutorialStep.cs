namespace Tessary.Client.Game.Events.Tutorial;

/// <summary>One hint of an event's tutorial, with the conditions for showing the hint.</summary>
public sealed class EventTutorialStep : Component
{
    [Wired] private readonly string stepId = "";
    [Wired] private readonly EventTutorialStepTrigger[] triggers = [];
    [Wired] private readonly EventTutorialStepAction? action;

    [Inject] private readonly ICurrencyEventDataProvider currencyEvent = null!;

    public Action? TriggerUpdated { get; set; }

    public bool CanExecute()
    {
        if (GetStepIdForCurrentEvent() is not { } key || PlayerPrefsHelper.GetBool(key))
            return false;
        if (triggers.Length == 0)
        {
            ErrorTracking.RecordException("MissingTutorialStepTrigger", $"No triggers set for event tutorial step {stepId}");
            return false;
        }

        if (action is not null)
            return triggers.All(trigger => trigger.CanTrigger);
        ErrorTracking.RecordException("MissingTutorialStepAction", $"No action set for event tutorial step {stepId}");
        return false;
    }

    /// <summary>Shows the hint, and saves that the player has seen it.</summary>
    public void Execute()
    {
        action?.Trigger();
        if (GetStepIdForCurrentEvent() is { } key)
            PlayerPrefsHelper.SetBool(key, true);
    }

    public void Finish() => action?.Finish();

    protected override void OnStart()
    {
        foreach (var trigger in triggers)
            trigger.TriggerUpdated = () => TriggerUpdated?.Invoke();
    }

    private string? GetStepIdForCurrentEvent() =>
        currencyEvent.GetActiveEvent() is { } active ? $"{active.SubType}_tutorial_step_{stepId}" : null;
}

public abstract class EventTutorialStepAction : Component
{
    public abstract void Trigger();

    public abstract void Finish();
}

/// <summary>Shows the hint of a tutorial step by making some nodes of the scene visible.</summary>
public sealed class ActivateSceneNodesAction : EventTutorialStepAction
{
    [Wired] private readonly Node[] sceneNodes = [];

    public override void Trigger() => SetActive(true);

    public override void Finish() => SetActive(false);

    protected override void OnWake() => SetActive(false);

    private void SetActive(bool isActive)
    {
        foreach (var node in sceneNodes)
            node.SetActive(isActive);
    }
}
