namespace Tessary.Client.Game.Tutorial.Steps;

/// <summary>The player clicks one of two controls. A condition chooses the control when the step begins.</summary>
public sealed class ConditionalClickStep(
    TutorialHelpers helpers, Func<bool> condition, string defaultKey, string alternativeKey)
    : ClickButtonStep(helpers, defaultKey)
{
    private bool? isAlternative;

    protected override string Key => (isAlternative ??= condition()) ? alternativeKey : base.Key;
}
