namespace Tessary.Client.Core.Accounts;

public interface IMarketModelSetters
{
    void SetSelectedMarket(Market market);

    /// <summary>
    /// Stores the answer of a market's login server to the version check. If this market is selected, also fires
    /// <see cref="ConnectedToMarketSignal"/>.
    /// </summary>
    void SetConnectedMarket(IMarketConnectionInfo info);

    void SetCurrentMarket(
        IMarketConnectionInfo info,
        IReadOnlyList<World> availableWorlds,
        IReadOnlyList<World> registeredWorlds,
        string? loginSessionId);

    /// <summary>Also adds the world to the market's registered worlds.</summary>
    void SetCurrentWorld(World world, bool needsRaceSelection, string gameSessionId, string csfrToken);

    void ResetCurrentWorld();

    void ResetCurrentMarket();
}
