namespace Tessary.Client.Core.Accounts;

/// <summary>Who the player is and where the player last played. A text that was never saved is empty.</summary>
public interface IAccountModelDataProvider
{
    string GetAccountName();

    string GetPassword();

    /// <summary>Whether this is a guest who could still become a full account.</summary>
    bool CanRegister();

    bool CanChangeMail();

    /// <summary>The administrator's token.</summary>
    string GetLoginToken();

    string GetMasterSessionToken();

    bool HasExistingSession();

    /// <summary>The id of the market that was last chosen or logged into.</summary>
    string GetLastMarket();

    /// <summary>The id of the market that the saved session and login belong to.</summary>
    string GetSessionMarket();

    string GetLastSelectedWorld();

    bool IsAllLoginDataSaved();

    bool IsGuest();

    bool IsAdminLogin();

    bool IsAuthenticatedWithFacebook();

    bool IsAuthenticatedWithApple();

    /// <summary>Also true before the first world login.</summary>
    bool DidManuallyLogout();

    bool HasAuthenticationData();

    bool WasConnectedToMarketAndWorld();
}
