using Tessary.Client.Engine.Ui.Dialogs.Popups;

namespace Tessary.Client.Core.Accounts.Guests;

/// <summary>
/// Warns a guest who wants to log out, and offers to register first. After the registration, the player is logged out
/// automatically.
/// </summary>
public sealed class LogoutConfirmationContent : ConfirmationContent
{
    [Wired] private readonly RegisterAccountViewMediator registerAccountViewMediator = null!;

    protected override void SetupUI() => registerAccountViewMediator.WillLogoutAfterRegister = true;
}
