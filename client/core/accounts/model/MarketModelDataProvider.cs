/*
 * Gives read access to the market model and adds conclusions drawn from it, such as whether the
 * player is logged in. Only GetLastWorld also needs the saved login.
 */
namespace Tessary.Client.Core.Accounts.Model;

public sealed class MarketModelDataProvider(MarketModel model, IAccountModelDataProvider account) : IMarketModelDataProvider
{
    public Market GetSelectedMarket() => model.GetSelectedMarket();

    public CurrentMarket? GetCurrentMarket() => model.GetCurrentMarket();

    public IMarketConnectionInfo? GetMarketConnectionInfo() => model.GetMarketConnectionInfo(GetSelectedMarket());

    public bool HasMarketConnectionInfo() => GetMarketConnectionInfo() is not null;

    public bool IsLoggedIntoMarket() => GetCurrentMarket() is not null;

    public bool IsLoggedIntoWorld() => GetCurrentWorld() is not null;

    public ICurrentWorld? GetCurrentWorld() => model.GetCurrentWorld();

    /// <summary>
    /// Null if the player is not logged into a market, or if the market does not offer the saved
    /// world.
    /// </summary>
    public World? GetLastWorld() =>
        GetCurrentMarket()?.AvailableWorlds.FirstOrDefault(world => world.Id == account.GetLastSelectedWorld());
}
