using Tessary.Client.Core.Accounts;
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.Hud.Settings;

public sealed class SettingsAccountContent : AbstractContent
{
    [Wired] private readonly ManageAccountViewMediator manageAccount = null!;

    [Inject] private readonly ManualLogoutCommand logout = null!;

    protected override void SetupUI()
    {
        SetWindowTitle(this._("Account Settings"));

        // This window does not close itself, because the next one in the queue would open. The logout closes all windows.
        manageAccount.LogoutAction = logout.Execute;
    }
}
