namespace Tessary.Client.Core.Accounts;

public interface IMarketModelDataProvider
{
    Market GetSelectedMarket();

    /// <summary>The market that the player is logged into. It stays the same when the player logs out of a world.</summary>
    CurrentMarket? GetCurrentMarket();

    /// <summary>
    /// The answer of the selected market's login server to the version check. Null until the server has answered.
    /// </summary>
    IMarketConnectionInfo? GetMarketConnectionInfo();

    bool HasMarketConnectionInfo();

    bool IsLoggedIntoMarket();

    bool IsLoggedIntoWorld();

    ICurrentWorld? GetCurrentWorld();

    /// <summary>The world where the player last played, or null if the current market does not offer that world.</summary>
    World? GetLastWorld();
}
