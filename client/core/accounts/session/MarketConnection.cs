using Tessary.Api.Records;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Frame.Tracking.Events;

namespace Tessary.Client.Core.Accounts.Session;

/// <summary>
/// A login or registration at the selected <see cref="Market"/>, a regional login server. The request is sent after the version
/// check.
/// </summary>
public abstract class MarketConnection<TResponseVO, TParam>(PreLoginCall call, LoginType loginType)
    : LoginStepController<TResponseVO, IMarketConnectionInfo, TParam>(call) where TResponseVO : AbstractVO
{
    private static readonly BaseBackendRequestSettings VERSION_CHECK_SETTINGS_LOGIN_SCREEN =
        new(numberOfSilentRetries: 0, shouldShowLoadingBlocker: true, shouldShowRetryPopup: true);

    private static readonly BaseBackendRequestSettings VERSION_CHECK_SETTINGS_LOADING_SCREEN =
        new(numberOfSilentRetries: 0, shouldShowRetryPopup: true);

    [Inject] private readonly ConnectedToMarketSignal connectedToMarket = null!;
    [Inject] private readonly CheckVersionCommand checkVersion = null!;
    [Inject] private readonly SetAttributionTrackingEnabledCommand setAttributionTrackingEnabled = null!;

    protected void SendHttpRequest(AbstractVO request, TParam param, IBackendRequestSettings? settings = null)
    {
        if (Markets.GetMarketConnectionInfo() is { } known)
        {
            SendHttpRequest(request, known, param, settings);
            return;
        }

        Attempt.BeginStep(() => connectedToMarket.Unlisten(OnConnected));
        connectedToMarket.Listen(OnConnected);
        checkVersion.Execute(
            Markets.GetSelectedMarket(),
            CurrentGameStateId == GameStateId.Login
                ? VERSION_CHECK_SETTINGS_LOGIN_SCREEN
                : VERSION_CHECK_SETTINGS_LOADING_SCREEN);

        void OnConnected(IMarketConnectionInfo info)
        {
            connectedToMarket.Unlisten(OnConnected);
            SendHttpRequest(request, info, param, settings);
            EventTracking.LogCustomEvent(new LoginEvent(loginType));
        }
    }

    protected void ApplyTrackingChoice(MobileMasterLoginResponseVO login) =>
        setAttributionTrackingEnabled.Execute(login.acceptedAdjust);

    protected void SetCurrentMarket(MobileMasterLoginResponseVO login, IMarketConnectionInfo info)
    {
        List<World> worlds = [.. (login.worlds ?? []).OfType<LoginWorldVO>().Select(world => new World(world, info.Locale))];
        SetCurrentMarket(info, worlds, worlds.FindAll(world => login.playerWorlds?.Contains(world.Id) == true), login.mid);
    }

    protected void SetCurrentMarket(
        IMarketConnectionInfo info, List<World> worlds, List<World> registeredWorlds, string? sessionToken)
    {
        AccountSetter.SetLastMarket(info.Market.Id);
        AccountSetter.SetMasterSessionToken(sessionToken);
        MarketSetters.SetCurrentMarket(info, worlds, registeredWorlds, sessionToken);
    }

    /// <summary>
    /// Enters the world where the player last played. If the market no longer offers that world, or if the player has cities only
    /// in other worlds, enters the preselected world.
    /// </summary>
    protected void EnterLastWorld()
    {
        var market = Markets.GetCurrentMarket();
        var homes = market?.RegisteredWorlds ?? [];
        var last = Markets.GetLastWorld();
        var isHome = last is not null && (homes.Count == 0 || homes.Contains(last));
        AccountController.WorldLogin(isHome ? last : market?.GetPreselectedWorld());
    }
}
