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

        // It closes all windows itself. If this one went first, the next that waits would still have its turn.
        manageAccount.LogoutAction = logout.Execute;
    }
}
