/*
 * Keeps the state of the connection and fires a signal at each step: market selected, market
 * connected, logged into the market, logged into the world. The selected market is independent of
 * the current one, which is set only by a login. Each setter stores its value before it fires, so
 * listeners already read the new state.
 */
namespace Tessary.Client.Core.Accounts.Model;

/// <summary>
/// The selected market, the market and world that the player is logged into, and each market's answer to the version check.
/// </summary>
public sealed class MarketModel(
    PlayerLoggedIntoMarketSignal.Trigger loggedIntoMarket,
    PlayerLoggedIntoWorldSignal.Trigger loggedIntoWorld,
    PlayerMarketSelectedSignal.Trigger marketSelected,
    ConnectedToMarketSignal.Trigger connectedToMarket) : InvalidatableModel, IMarketModelSetters
{
    private readonly Dictionary<Market, IMarketConnectionInfo> marketConnectionInfos = [];
    private Market? selectedMarket;
    private CurrentMarket? currentMarket;
    private ICurrentWorld? currentWorld;

    /// <summary>
    /// The first read fixes the default market if none was selected, without firing the signal.
    /// </summary>
    public Market GetSelectedMarket() => selectedMarket ??= Market.GetDefaultMarket();

    public IMarketConnectionInfo? GetMarketConnectionInfo(Market market) => marketConnectionInfos.GetValueOrDefault(market);

    public CurrentMarket? GetCurrentMarket() => currentMarket;

    public ICurrentWorld? GetCurrentWorld() => currentWorld;

    public void SetSelectedMarket(Market market)
    {
        // Removes the connection info, so that the client asks this market for it again. The answer also starts the download of
        // the market's static data.
        if (market != selectedMarket)
            marketConnectionInfos.Remove(market);
        // Selecting the same market again keeps its connection info but still fires the signal.
        selectedMarket = market;
        marketSelected.Fire(market);
    }

    public void SetConnectedMarket(IMarketConnectionInfo info)
    {
        marketConnectionInfos[info.Market] = info;
        // The answer of a market that is no longer selected is stored, but not announced.
        if (info.Market == selectedMarket)
            connectedToMarket.Fire(info);
    }

    public void SetCurrentMarket(
        IMarketConnectionInfo info,
        IReadOnlyList<World> availableWorlds,
        IReadOnlyList<World> registeredWorlds,
        string? loginSessionId)
    {
        // A missing session id is only recorded. The login goes on with it.
        if (string.IsNullOrEmpty(loginSessionId))
        {
            ErrorTracking.RecordException(
                "InvalidLoginSessionId", $"Received bad login session id from backend. Market: {info.Market.Id}");
        }

        currentMarket = new CurrentMarket(info, availableWorlds, registeredWorlds, loginSessionId);
        loggedIntoMarket.Fire(currentMarket);
    }

    public void SetCurrentWorld(World world, bool needsRaceSelection, string gameSessionId, string csfrToken)
    {
        var entered = currentWorld = new CurrentWorld(world, needsRaceSelection, gameSessionId, csfrToken);
        // A world that is new to the player joins the registered ones: with worlds 1 and 2
        // registered, entering 3 gives 1, 2, 3. This replaces the current market, so the market
        // signal fires again, before the one for the world.
        if (currentMarket is { } market && market.RegisteredWorlds.All(registered => registered.Id != world.Id))
            SetCurrentMarket(
                market.MarketConnectionInfo, market.AvailableWorlds, [.. market.RegisteredWorlds, world], market.LoginSessionId);
        loggedIntoWorld.Fire(entered);
    }

    public void ResetCurrentWorld() => currentWorld = null;

    public void ResetCurrentMarket() => currentMarket = null;

    /// <summary>
    /// Clears only the answers to the version check. The selected market and the login stay.
    /// </summary>
    public override void Invalidate() => marketConnectionInfos.Clear();
}
