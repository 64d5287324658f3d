namespace Tessary.Client.Core.Accounts.Model;

/// <summary>The saved values as they are; <see cref="IAccountModelDataProvider"/> says what they mean.</summary>
public interface IAccountModelGetter
{
    string GetAccountName();

    string GetPassword();

    string GetLoginToken();

    string GetMasterSessionToken();

    string GetLastMarket();

    string GetSessionMarket();

    string GetLastSelectedWorld();

    bool IsGuest();

    bool IsAdminLogin();

    bool DidManuallyLogout();

    bool HasAccountCredentials();
}
