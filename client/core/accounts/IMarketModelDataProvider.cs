namespace Tessary.Client.Core.Accounts;

public interface IMarketModelDataProvider
{
    Market GetSelectedMarket();

    /// <summary>The market that the player is logged into. It stays the same when the player logs out of a world.</summary>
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
