using Tessary.Client.Core.Accounts.Model;
using Tessary.Client.Core.Phones.Facebook;

namespace Tessary.Client.Core.Accounts.Session;

/// <summary>Continues the saved session, or logs in with the saved login.</summary>
public sealed class RememberedLogin(
    IAccountModelDataProvider account, IAccountModelSetter accountSetter, MarketChoice market, MasterLoginRouter router,
    ContinueSessionCommand continueSession, DoAdminTokenLoginCommand doAdminTokenLogin) : SignalSubscriber
{
    /// <summary>Whether the player can log in without typing anything.</summary>
    public bool IsEnough => account.HasExistingSession() || account.IsAllLoginDataSaved();

    public void ContinueSession()
    {
        if (account.HasExistingSession())
        {
            market.SelectThatOfSession();
            continueSession.Execute(account.GetMasterSessionToken());
            return;
        }

        ErrorTracking.RecordException(
            nameof(AccountController), "Continue Session called although no session token is saved, trying to reauthenticate");
        accountSetter.InvalidateMasterSession();
        Reauthenticate();
    }

    public void Reauthenticate()
    {
        if (!account.IsAllLoginDataSaved())
        {
            ErrorTracking.RecordException(
                nameof(AccountController), "Reauthenticate called although not all logindata is saved!");
            accountSetter.ResetCredentials();
            return;
        }

        ErrorTracking.Log("Continue playing");
        market.SelectThatOfSession();
        router.LogIn(account.GetAccountName(), account.GetPassword(), continuePlaying: true);
    }

    public void PlayAsAdmin() => doAdminTokenLogin.Execute(account.GetLoginToken(), account.GetLastSelectedWorld());

    /// <summary>
    /// Prevents an automatic login at the next start. A guest's login is deleted, so the guest can never log in again.
    /// </summary>
    public void SetAside()
    {
        if (account.IsGuest())
            accountSetter.ResetCredentials();
        accountSetter.SetManualLogout(true);
    }

    [Inject]
    private void Listen(FacebookLoggedOutSignal loggedOut) => Subscribe(loggedOut, accountSetter.ResetCredentials);
}
