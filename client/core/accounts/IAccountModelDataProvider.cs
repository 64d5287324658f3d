namespace Tessary.Client.Core.Accounts;

/// <summary>
/// The player's saved login, and the market and world where the player last played. Strings that were never saved are empty.
/// </summary>
public interface IAccountModelDataProvider
{
    string GetAccountName();

    string GetPassword();

    /// <inheritdoc cref="Credentials.CredentialStore.Unlock"/>
    Task UnlockPassword();

    /// <summary>Whether the player has a guest account that can still become a full account.</summary>
    bool CanRegister();

    bool CanChangeMail();

    /// <summary>The token for the administrator's login.</summary>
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

    /// <summary>Whether the player has logged out by hand. Also true before the first login to a world.</summary>
    bool DidManuallyLogout();

    bool HasAuthenticationData();

    bool WasConnectedToMarketAndWorld();
}
