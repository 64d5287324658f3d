namespace Tessary.Client.Engine.Ui.Dialogs.Errors;

/// <summary>What an error popup says.</summary>
public class ErrorPopupConfiguration
{
    public virtual string Title => this._("Error");

    public virtual string Content => this._("Something went wrong. Please try again later.");
}
