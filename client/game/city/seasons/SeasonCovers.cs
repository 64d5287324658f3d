using Tessary.Client.Game.City.Views.Land;

namespace Tessary.Client.Game.City.Seasons;

/// <summary>Dresses pictures for the season: with others that are laid over them, such as the snow on a roof, and with its colours.</summary>
public static class SeasonCovers
{
    private const string Sprites = "sprites/", CoarseSprites = Sprites + "low/";

    /// <summary>Counts for what is loaded from then on.</summary>
    public static void Lay(SeasonAsset? season)
    {
        var assets = Stage.Current.Assets;
        assets.CoverOf = season?.Covers is { } folder ? file => CoverOf(file, folder) : null;
        assets.ColorsOf = season is null ? null : file => IsScene(file, season) ? LandColors.For(season.Land) : null;
    }

    /// <summary>Does so by the device's date, for the screens that show before the server tells the season.</summary>
    public static void LayForToday()
    {
        var today = new DateTimeProvider().Today;
        var seasons = Stage.Current.Assets.LoadSettings<SeasonsAsset>("ConfigurationObjects/seasons");
        var current = seasons?.Around(today).FirstOrDefault(season => season.StartDate <= today && today <= season.EndDate);
        Lay(seasons?.Seasons.Find(season => season.SeasonName == current?.Name));
    }

    // A cover is stretched, so the coarse pictures need none of their own.
    private static string CoverOf(string file, string folder) =>
        $"{Sprites}{folder}/{file[(file.StartsWith(CoarseSprites, StringComparison.Ordinal) ? CoarseSprites : Sprites).Length..]}";

    private static bool IsScene(string file, SeasonAsset season) =>
        season.Scenes.Exists(start => file.AsSpan(Sprites.Length).StartsWith(start, StringComparison.Ordinal));
}
