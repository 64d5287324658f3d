using Tessary.Client.Core.Api.Records;
using Tessary.Client.Core.Frame.Startup;

namespace Tessary.Client.Game.City.Seasons;

[After(typeof(CoreModelsStartupParser))]
public sealed class SeasonParser(ISeasonsModelSetter seasons) : IStartupParser
{
    public void Parse(StartupVO startup) => seasons.CurrentSeason = startup.season;
}
