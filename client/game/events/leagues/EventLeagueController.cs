/*
 * Requests the player's league progress and hands each response to the manipulator, which stores
 * it and fires EventLeagueUpdatedSignal if it contains minimum points. The request returns before
 * any data has arrived.
 */
using Tessary.Api.Services;

namespace Tessary.Client.Game.Events.Leagues;

public sealed class GetEventLeagueUpdateCommand : Command;

public sealed class EventLeagueUpdatedSignal : Signal<EventLeagueUpdatedSignal>;

public sealed class EventLeagueController(IEventLeagueManipulator leagues) : QuorController
{
    public void GetEventLeagueUpdate() => MessageBus.SendBackendMessage(new RequestEventLeagueServiceGetEventLeagueProgress());

    protected override void SubscribeToBus() =>
        Subscribe<ResponseEventLeagueServiceUpdateEventLeagueProgress>(response => leagues.SetProgress(response.ResponseData));
}
