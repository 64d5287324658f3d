namespace Tessary.Client.Core.Accounts;

public interface IAccountModelDataProvider
{
    string GetMasterSessionToken();

    bool HasExistingSession();

    /// <summary>The id of the last market; empty if there was none.</summary>
    string GetLastMarket();

    bool IsAllLoginDataSaved();
}
