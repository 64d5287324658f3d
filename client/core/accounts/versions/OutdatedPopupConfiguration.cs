using Tessary.Client.Engine.Ui.Dialogs.Errors;

namespace Tessary.Client.Core.Accounts.Versions;

public sealed class OutdatedPopupConfiguration : ErrorPopupConfiguration
{
    public override string Title => this._("MOBILE_29|Version outdated");

    public override string Content => this._("MOBILE_29|Your version is outdated. Please download the newest version.");
}
