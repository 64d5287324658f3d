using Tessary.Api.Records;
using Tessary.Client.Core.Accounts.Session;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Frame.ServerLog;
using Tessary.Client.Core.Frame.Tracking.Events;

namespace Tessary.Client.Core.Accounts.Guests;

/// <summary>Makes a new account on the selected market and enters the one world that the market assigns.</summary>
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

        // From now on the player has a city in this world, even if they quit before they enter it.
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

    /// <summary>Undoes what a failed registration has left behind.</summary>
    protected abstract void ResetLogin();

    private void TrackRegistrationSuccess(Market market, int playerId)
    {
        trackEventOfPlayer.Execute(successEvent, market, playerId);
        trackEventOfPlayer.Execute(AttributionEventType.SignUpSuccess, market, playerId);
    }
}
