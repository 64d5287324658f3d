namespace Tessary.Client.Core.Accounts;

public interface IMarketModelSetters
{
    void SetSelectedMarket(Market market);

    /// <summary>Saves a login server's answer to the version check. Fires a signal only if this server is selected.</summary>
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
