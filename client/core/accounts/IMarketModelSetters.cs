namespace Tessary.Client.Core.Accounts;

public interface IMarketModelSetters
{
    void SetSelectedMarket(Market market);

    /// <summary>Announced only if it is about the selected market.</summary>
    void SetConnectedMarket(IMarketConnectionInfo info);

    void SetCurrentMarket(
        IMarketConnectionInfo info,
        IReadOnlyList<World> availableWorlds,
        IReadOnlyList<World> registeredWorlds,
        string? loginSessionId);

    /// <summary>Also counts the world among the registered ones.</summary>
    void SetCurrentWorld(World world, bool needsRaceSelection, string gameSessionId, string csfrToken);

    void ResetCurrentWorld();

    void ResetCurrentMarket();
}
