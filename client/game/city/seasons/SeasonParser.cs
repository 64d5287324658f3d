using Tessary.Client.Core.Api.Records;
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Core.Frame.Startup;

namespace Tessary.Client.Game.City.Seasons;

[After(typeof(CoreModelsStartupParser))]
public sealed class SeasonParser(ISeasonsModelSetter seasons, ISettings settings) : IStartupParser
{
    private const string Sprites = "sprites/", CoarseSprites = Sprites + "low/";

    public void Parse(StartupVO startup)
    {
        seasons.CurrentSeason = startup.season;
        Stage.Current.Assets.CoverOf = settings.GetSeason(startup.season)?.Covers is { } folder ? file => CoverOf(file, folder) : null;
    }

    // A cover is stretched, so the coarse pictures need none of their own.
    private static string CoverOf(string file, string folder) =>
        $"{Sprites}{folder}/{file[(file.StartsWith(CoarseSprites, StringComparison.Ordinal) ? CoarseSprites : Sprites).Length..]}";
}
