namespace Tessary.Client.Core.Accounts;

public interface IMarketModelDataProvider
{
    Market GetSelectedMarket();

    /// <summary>The market that the player is logged into, if any.</summary>
    CurrentMarket? GetCurrentMarket();

    /// <summary>The selected market's answer to the version check, once there is one.</summary>
    IMarketConnectionInfo? GetMarketConnectionInfo();

    bool HasMarketConnectionInfo();

    bool IsLoggedIntoWorld();

    ICurrentWorld? GetCurrentWorld();
}
