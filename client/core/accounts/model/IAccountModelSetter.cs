namespace Tessary.Client.Core.Accounts.Model;

/// <summary>Every change is saved at once.</summary>
public interface IAccountModelSetter
{
    void SetAccountName(string? name);

    void SetPassword(string? password);

    void SetLoginToken(string? token);

    /// <summary>The guest has become a full account with this password.</summary>
    void RegisterGuestUser(string password);

    void RegisterGuestUserFromFacebook();

    void SetLastMarket(string marketId);

    void SetLastSelectedWorld(string worldId);

    void SetIsGuest(bool isGuest);

    void SetIsAdminLogin(bool isAdminLogin);

    /// <summary>The token counts as one of the market that is the last market now.</summary>
    void SetMasterSessionToken(string? token);

    void InvalidateMasterSession();

    void SetManualLogout(bool didLogOut);

    /// <summary>Forgets the account. The administrator's login and the manual-logout flag stay.</summary>
    void ResetCredentials();

    void SetAccountId(int id);
}
