using Tessary.Api.Records;
using Tessary.Client.Core.Accounts.Session;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Frame.ServerLog;
using Tessary.Client.Core.Frame.Tracking.Events;

namespace Tessary.Client.Core.Accounts.Guests;

/// <summary>Creates an account at the selected market, and enters the world that the market assigns to the player.</summary>
public abstract class AbstractRegistrationController<TParam>(
    PreLoginCall call, LoginType loginType, AttributionEventType successEvent)
    : MarketConnection<MobileRegistrationResponseVO, TParam>(call, loginType)
{
    [Inject] private readonly TrackAttributionEventWithUserParameter trackEventOfPlayer = null!;

    [field: Inject]
    protected IAttributionDataProvider Attribution { get; private set; } = null!;

    protected virtual bool MakesGuest => false;

    public override void OnSuccess(MobileRegistrationResponseVO responseVO, IMarketConnectionInfo server, TParam param)
    {
        TrackRegistrationSuccess(server.Market, responseVO.playerId);
        AccountSetter.SetIsGuest(MakesGuest);
        var world = new World(responseVO.world, server.Locale);
        SetCurrentMarket(server, [world], [world], responseVO.mid);
        AccountSetter.SetAccountName(responseVO.name);
        AccountSetter.SetAccountId(responseVO.playerId);

        // Saves the world before the player enters it. If the program ends now, the next start still finds the player's city.
        AccountSetter.SetLastSelectedWorld(world.Id);
        AccountSetter.SetManualLogout(false);
        AccountController.WorldLogin(world);
    }

    protected sealed override bool IsIncomplete(MobileRegistrationResponseVO responseVO) => responseVO.world is null;

    protected override void OnGaveUp(IError error, TParam param)
    {
        ResetLogin();
        base.OnGaveUp(error, param);
    }

    /// <summary>
    /// Deletes the login data of a failed registration. Must keep the saved login: it belongs to the player's earlier account.
    /// </summary>
    protected virtual void ResetLogin()
    {
    }

    private void TrackRegistrationSuccess(Market market, int playerId)
    {
        trackEventOfPlayer.Execute(successEvent, market, playerId);
        trackEventOfPlayer.Execute(AttributionEventType.SignUpSuccess, market, playerId);
    }
}
