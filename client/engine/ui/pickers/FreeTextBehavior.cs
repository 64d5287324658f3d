namespace Tessary.Client.Engine.Ui.Pickers;

/// <summary>
/// What a number field makes of a typed number: nothing can be typed, any is taken, or it becomes a multiple of the step.
/// </summary>
public enum FreeTextBehavior
{
    Prevent,
    Allow,
    Round,
    Floor,
    Ceil,
}
