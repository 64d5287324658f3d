namespace Tessary.Client.Engine.Ui.Dialogs.Errors;

/// <summary>What an error popup says and what its one button does. It is injected when its popup opens.</summary>
public class ErrorPopupConfiguration
{
    public virtual string Title => this._("Error");

    public virtual string Content => this._("Something went wrong. Please try again later.");

    public virtual string ButtonText => this._("Ok");

    /// <summary>The path of a sprite in place of the popup's own.</summary>
    public virtual string? Icon => null;

    /// <summary>
    /// Whether the button does nothing but try again. The back key then offers to leave the game instead of pressing the button.
    /// </summary>
    public virtual bool OnlyRetries => false;

    [field: Inject]
    protected CloseDialogTypeCommand CloseDialogTypeCommand { get; private set; } = null!;

    /// <summary>Closes the popup. An override may leave that to the flow that it starts.</summary>
    public virtual void ButtonOnClick() => CloseDialogTypeCommand.Execute(DialogConstants.GenericErrorPopup);
}
