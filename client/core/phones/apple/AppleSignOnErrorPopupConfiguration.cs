/*
 * Describes the popup for a failed Apple sign-in: its text shows the service's error code as a
 * number beside the native one, and its button runs the caller's action after the base class's
 * handling.
 */
using Tessary.Client.Core.Phones.SingleSignOn;
using Tessary.Client.Engine.Ui.Dialogs.Errors;

namespace Tessary.Client.Core.Phones.Apple;

public sealed class AppleSignOnErrorPopupConfiguration(SingleSignOnError error, Action additionalButtonAction)
    : ErrorPopupConfiguration
{
    public override string Title => this._("Error signing in with Apple");

    public override string Content =>
        $"{this._("Sign in with Apple failed:")}\nCode: {(int)error.ErrorCode}-{error.NativeErrorCode}\n{error.Message}";

    public override void ButtonOnClick()
    {
        base.ButtonOnClick();
        additionalButtonAction();
    }
}
