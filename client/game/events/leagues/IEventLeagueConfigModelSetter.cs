/*
 * Declares the write access for storing an event's league component.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Events.Leagues;

[Unbuilt]
public interface IEventLeagueConfigModelSetter
{
    void UpdateEventLeagueConfig(EventLeagueComponentVO vo);
}
