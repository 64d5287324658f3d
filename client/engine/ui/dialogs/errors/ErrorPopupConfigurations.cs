using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Frame.Entry;

namespace Tessary.Client.Engine.Ui.Dialogs.Errors;

public class AssetDownloadErrorPopupConfiguration : ErrorPopupConfiguration
{
    [Inject] private readonly RetryAssetDownloadAfterErrorSignal.Trigger retry = null!;

    public override string Content => this._("MOBILE_137|Could not download asset file.");

    public override string ButtonText => this._("MOBILE_29|Retry");

    public override bool OnlyRetries => true;

    public override void ButtonOnClick() => retry.Fire();
}

public sealed class AssetWriteErrorPopupConfiguration : AssetDownloadErrorPopupConfiguration
{
    public override string Content => this._("MOBILE_137|Could not write asset file to disk.");

    public override string Icon => "ui/icons/ui_icon_warning";
}

public sealed class DiskSpaceErrorPopupConfiguration(long neededMegabytes) : ErrorPopupConfiguration
{
    [Inject] private readonly DiskSpaceChangedSignal.Trigger diskSpaceChanged = null!;

    public override string Content =>
        this._("MOBILE_29|Not enough disk space. Please free up at least {0} MB", neededMegabytes.ToString());

    public override string Icon => "ui/icons/ui_icon_warning";

    public override void ButtonOnClick() => diskSpaceChanged.Fire();
}

public sealed class BuildingDisconnectedErrorPopupParams : ErrorPopupConfiguration
{
    public override string Content => this._("CITYMAP|Your building is disconnected. Please reconnect it to use it.");
}

public sealed class EmailErrorPopupConfiguration(string message) : ErrorPopupConfiguration
{
    public override string Content => message;
}

public class FacebookErrorConfigurationWithoutLogout : ErrorPopupConfiguration
{
    public override string Content => this._("MOBILE_138|We couldn't connect you with Facebook. Please try again.");
}

public sealed class FacebookErrorConfiguration(ManualLogoutCommand logout) : FacebookErrorConfigurationWithoutLogout
{
    public override string ButtonText => this._("MOBILE_29|Retry");

    public override void ButtonOnClick()
    {
        base.ButtonOnClick();
        logout.Execute();
    }
}

public sealed class LostLoginErrorPopupConfiguration : ErrorPopupConfiguration
{
    public override string Title => this._("Log in");

    public override string Content => this._(
        "The game could not log you in by itself. If you have registered, log in with your name and password. You can also found a new city.");
}

/// <summary>
/// Says that the server does not answer. The button closes all popups of this class and repeats the unanswered requests.
/// </summary>
public sealed class TimeoutErrorPopupConfiguration : ErrorPopupConfiguration
{
    [Inject] private readonly IDialogModelDataProvider dialogs = null!;
    [Inject] private readonly CloseDialogCommand close = null!;
    [Inject] private readonly RetryAllPendingRequestsCommand retryAll = null!;

    public override string Content => ServerSettings.Current switch
    {
        { IsInThisProgram: true } =>
            this._("Your saved world does not answer yet. The disk may be busy, or another program may be using the world's file."),
        { IsOnThisMachine: true } own => this._("The world at {0} does not answer. Make sure that it is running.", own.Address),
        _ => this._("MOBILE_33|There is something mssing. Please check your internet connection"),
    };

    public override string? Icon => ServerSettings.Current.IsOnThisMachine ? "ui/icons/ui_icon_warning" : null;

    public override string ButtonText => this._("MOBILE_29|Retry");

    public override bool OnlyRetries => true;

    public override void ButtonOnClick()
    {
        dialogs.GetOpenDialogs().FindAll(window => window.DialogParams is TimeoutErrorPopupConfiguration).ForEach(close.Execute);
        retryAll.Execute();
    }
}

public sealed class UnrecoverableErrorPopupConfiguration(IError? error) : ErrorPopupConfiguration
{
    [Inject] private readonly RelogCommand relog = null!;

    public override string Content => error?.GetUserMessage() ?? this._("MOBILE_29|Something went wrong.");

    public override string ButtonText => this._("MOBILE_31|Retry");

    public override bool OnlyRetries => true;

    public override void ButtonOnClick()
    {
        CloseDialogTypeCommand.Execute(DialogConstants.RetryErrorPopup);
        relog.Execute();
    }
}
