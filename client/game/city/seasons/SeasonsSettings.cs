using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.City.Seasons;

public sealed record SeasonsAsset
{
    public List<SeasonAsset> Seasons { get; init; } = [];
}

public static class SeasonsSettings
{
    private const string SEASONS_ASSET_NAME = "seasons";

    extension(ISettings settings)
    {
        public SeasonsAsset? GetSeasonsAsset() => settings.Load<SeasonsAsset>(SEASONS_ASSET_NAME);

        public SeasonAsset? GetSeason(string? name) => settings.GetSeasonsAsset()?.Seasons.Find(season => season.SeasonName == name);
    }
}
