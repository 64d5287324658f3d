namespace Tessary.Client.Engine.Ui.Dialogs.Conditions;

/// <summary>
/// Something about the game that a template names to decide whether a tab or button shows. It is injected once.
/// </summary>
public abstract class AbstractCondition
{
    public abstract bool IsValid();
}
