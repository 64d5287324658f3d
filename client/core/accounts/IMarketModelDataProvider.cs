namespace Tessary.Client.Core.Accounts;

public interface IMarketModelDataProvider
{
    bool IsLoggedIntoWorld();
}
