/*
 * Handles the answer to a successful sign-on login. OnSuccess applies the tracking choice in
 * either case, then sends a player without an account to race selection, or stores the account's
 * data and enters the last world. Subclasses supply the call and the login type.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Accounts.Session;
using Tessary.Client.Core.Frame.ServerLog;
using Tessary.Client.Core.Frame.Tracking.Events;

namespace Tessary.Client.Core.Phones.Social;

/// <summary>
/// Logs the player in with an account of another service, such as Facebook. A player who is new to the game then chooses a race.
/// </summary>
public abstract class PlayWithSsoController(PreLoginCall call, LoginType loginType)
    : MarketConnection<MobileMasterLoginResponseVO, object?>(call, loginType)
{
    [field: Inject]
    protected OpenGameStateCommand OpenGameState { get; private set; } = null!;

    [field: Inject]
    protected TrackAttributionEventCommand TrackEvent { get; private set; } = null!;

    /// <summary>
    /// If a subclass sets this to false before OnSuccess runs, the account's data are stored but
    /// the world is not entered.
    /// </summary>
    protected bool ContinuePlaying { get; set; } = true;

    public sealed override void OnSuccess(MobileMasterLoginResponseVO responseVO, IMarketConnectionInfo server, object? param)
    {
        ErrorTracking.Log("Backend SSo Login succeeded");
        ApplyTrackingChoice(responseVO);
        if (!responseVO.hasAccount)
        {
            ErrorTracking.Log("User has no account - going to race selection");
            OpenGameState.Execute(GameStateId.RaceSelection);
            return;
        }

        ErrorTracking.Log("User has account - Logging in");
        // The guest flag, market, name and id are set first, so they are in place when
        // EnterLastWorld runs.
        AccountSetter.SetIsGuest(false);
        SetCurrentMarket(responseVO, server);
        AccountSetter.SetAccountName(responseVO.username);
        AccountSetter.SetAccountId(responseVO.playerId);
        if (ContinuePlaying)
            EnterLastWorld();
    }
}
