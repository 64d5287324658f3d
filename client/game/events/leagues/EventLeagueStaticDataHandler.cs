/*
 * Passes each league component from the static data on to the config model, which ignores events
 * it already has.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData.Components;

namespace Tessary.Client.Game.Events.Leagues;

public sealed class EventLeagueStaticDataHandler(IEventLeagueConfigModelSetter model)
    : PostStartupStaticDataHandler<EventLeagueComponentVO>
{
    protected override void HandlePostStartup(EventLeagueComponentVO component) => model.UpdateEventLeagueConfig(component);
}
