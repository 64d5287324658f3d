using Tessary.Client.Engine.Ui.Dialogs.Popups;

namespace Tessary.Client.Core.Accounts.Guests;

/// <summary>Warns a guest who wants to log out, and offers to register first; the logout then follows by itself.</summary>
public sealed class LogoutConfirmationContent : ConfirmationContent
{
    [Wired] private readonly RegisterAccountViewMediator registerAccountViewMediator = null!;

    protected override void SetupUI() => registerAccountViewMediator.WillLogoutAfterRegister = true;
}
