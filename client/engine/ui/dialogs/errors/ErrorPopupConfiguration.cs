namespace Tessary.Client.Engine.Ui.Dialogs.Errors;

/// <summary>
/// The texts of an error popup, and the action of its only button. Dependencies are injected when the popup opens.
/// </summary>
public class ErrorPopupConfiguration
{
    public virtual string Title => this._("Error");

    public virtual string Content => this._("Something went wrong. Please try again later.");

    public virtual string ButtonText => this._("Ok");

    /// <summary>The path of the popup's icon. If null, the popup shows its usual icon.</summary>
    public virtual string? Icon => null;

    /// <summary>
    /// Whether the button only tries again. The back key then offers to leave the game instead of pressing the button.
    /// </summary>
    public virtual bool OnlyRetries => false;

    [field: Inject]
    protected CloseDialogTypeCommand CloseDialogTypeCommand { get; private set; } = null!;

    /// <summary>
    /// Called when the player clicks the button. Closes the popup, but an override may leave the closing to other code.
    /// </summary>
    public virtual void ButtonOnClick() => CloseDialogTypeCommand.Execute(DialogConstants.GenericErrorPopup);
}
