namespace Tessary.Client.Core.Accounts;

public interface IMarketModelDataProvider
{
    Market GetSelectedMarket();

    /// <summary>The market that is logged into; a world logout leaves it.</summary>
    CurrentMarket? GetCurrentMarket();

    /// <summary>The selected market's answer to the version check, once there is one.</summary>
    IMarketConnectionInfo? GetMarketConnectionInfo();

    bool HasMarketConnectionInfo();

    bool IsLoggedIntoMarket();

    bool IsLoggedIntoWorld();

    ICurrentWorld? GetCurrentWorld();

    /// <summary>The world last played in, if the current market offers it.</summary>
    World? GetLastWorld();
}
