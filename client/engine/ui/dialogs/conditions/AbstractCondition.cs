namespace Tessary.Client.Engine.Ui.Dialogs.Conditions;

/// <summary>Decides whether a tab or button is shown. Templates refer to a condition by its name.</summary>
public abstract class AbstractCondition
{
    public abstract bool IsValid();
}
