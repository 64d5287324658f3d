using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Events.Leagues;

public interface IEventLeagueConfigModelSetter
{
    void UpdateEventLeagueConfig(EventLeagueComponentVO vo);
}
