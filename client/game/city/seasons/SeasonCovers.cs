namespace Tessary.Client.Game.City.Seasons;

/// <summary>The season's pictures that are laid over others, such as the snow on a roof.</summary>
public static class SeasonCovers
{
    private const string Sprites = "sprites/", CoarseSprites = Sprites + "low/";

    /// <summary>Dresses what is loaded from then on for the season.</summary>
    public static void Lay(SeasonAsset? season) =>
        Stage.Current.Assets.CoverOf = season?.Covers is { } folder ? file => CoverOf(file, folder) : null;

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
}
