/*
 * Passes the league record to its model unchanged, but only after the gate of the base class has
 * let it through.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Events.Leagues;

namespace Tessary.Client.Core.Content.StaticData.Components.Handlers;

public sealed class EventLeagueStaticDataHandler(IEventLeagueConfigModelSetter model)
    : PostStartupStaticDataHandler<EventLeagueComponentVO>
{
    protected override void HandlePostStartup(EventLeagueComponentVO component) => model.UpdateEventLeagueConfig(component);
}
