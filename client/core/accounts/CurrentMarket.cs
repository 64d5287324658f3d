namespace Tessary.Client.Core.Accounts;

/// <summary>The market that the player is logged into.</summary>
public sealed class CurrentMarket(
    IMarketConnectionInfo marketConnectionInfo,
    IReadOnlyList<World> availableWorlds,
    IReadOnlyList<World> registeredWorlds,
    string? loginSessionId)
{
    public string? LoginSessionId => loginSessionId;

    public IMarketConnectionInfo MarketConnectionInfo => marketConnectionInfo;

    public IReadOnlyList<World> AvailableWorlds => availableWorlds;

    /// <summary>The worlds in which the account has a city or is about to found one.</summary>
    public IReadOnlyList<World> RegisteredWorlds => registeredWorlds;

    public World? GetRecommendedWorld() =>
        availableWorlds.LastOrDefault(world => world.IsRecommended) ?? availableWorlds.FirstOrDefault();

    public World? GetPreselectedWorld() => registeredWorlds.FirstOrDefault() ?? GetRecommendedWorld();

    /// <summary>The world where an account without a city starts to play. Null if the account already has a city.</summary>
    public World? GetPlayNowWorld() => registeredWorlds.Count == 0 ? GetRecommendedWorld() : null;
}
