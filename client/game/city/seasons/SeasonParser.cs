/*
 * Takes the season name from the startup data into the model and gives pictures that season's
 * look, or the usual one if the settings don't have the name.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Core.Frame.Startup;

namespace Tessary.Client.Game.City.Seasons;

public sealed class SeasonParser(ISeasonsModelSetter seasons, ISettings settings) : IStartupParser
{
    public void Parse(StartupVO startup)
    {
        seasons.CurrentSeason = startup.season;
        SeasonCovers.Apply(settings.GetSeason(startup.season));
    }
}
