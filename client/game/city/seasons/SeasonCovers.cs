using Tessary.Client.Game.City.Views.Land;

namespace Tessary.Client.Game.City.Seasons;

/// <summary>
/// Gives pictures the look of the season. Covers, such as the snow on a roof, are drawn over pictures, and grass and trees change
/// their colours.
/// </summary>
public static class SeasonCovers
{
    private const string Sprites = "sprites/", CoarseSprites = Sprites + "low/";

    /// <summary>
    /// The assets without the covers of the season, such as the snow on a roof. Dialog windows use them for buildings that are
    /// shown without land around them.
    /// </summary>
    public static AssetLibrary Uncovered => Stage.Current.Get<Laid>() is { Season.Result.Covers: not null } laid
        ? laid.Uncovered ??= new AssetLibrary(Stage.Current.Assets.Source, Stage.Current.Assets.Fallback) { CoverOf = _ => null }
        : Stage.Current.Assets;

    /// <summary>
    /// Returns the visual effect that working buildings show in this season in place of the given effect. If there is none,
    /// returns the given effect.
    /// </summary>
    public static string EffectFor(string name) =>
        Stage.Current.Get<Laid>().Season.Result?.Effects.GetValueOrDefault(name) ?? name;

    /// <summary>
    /// Gives all pictures that are loaded from now on the look of this season. Pictures that were loaded for another season are
    /// loaded again, unless they are in use.
    /// </summary>
    public static void Lay(SeasonAsset? season)
    {
        var isOther = Stage.Current.Get<Laid>().Season.Result?.SeasonName != season?.SeasonName;
        Lay(Task.FromResult(season));
        if (isOther)
            Stage.Current.Assets.ReleaseUnused();
    }

    /// <summary>
    /// Uses the season of today's date, for the screens that are shown before the server has sent the season. The date is in UTC,
    /// like the server's.
    /// </summary>
    public static void LayForToday() => Lay(Task.Run(FindToday));

    // The season may still be loading. The worker threads that decode pictures wait for it.
    private static void Lay(Task<SeasonAsset?> season)
    {
        Stage.Current.Get<Laid>().Season = season;
        var assets = Stage.Current.Assets;
        assets.CoverOf = file => season.Result?.Covers is { } folder ? CoverOf(file, folder) : null;
        assets.ColorsOf = file =>
            season.Result is { } known && IsScene(file, known) ? LandColors.ForScenes(known.Land) : null;
    }

    private static SeasonAsset? FindToday()
    {
        var today = Stage.Current.Time.Clock.GetUtcNow().Date;
        var seasons = Stage.Current.Assets.LoadSettings<SeasonsAsset>("ConfigurationObjects/seasons");
        var current = seasons?.Around(today).FirstOrDefault(season => season.StartDate <= today && today <= season.EndDate);
        return seasons?.Seasons.Find(season => season.SeasonName == current?.Name);
    }

    // Finds the picture, such as snow on a roof, that the season draws over the given one. Both resolutions of a picture share
    // the same snow, which is scaled to fit.
    private static string CoverOf(string file, string folder) =>
        $"{Sprites}{folder}/{file[(file.StartsWith(CoarseSprites, StringComparison.Ordinal) ? CoarseSprites : Sprites).Length..]}";

    private static bool IsScene(string file, SeasonAsset season) =>
        season.Scenes.Exists(start => file.AsSpan(Sprites.Length).StartsWith(start, StringComparison.Ordinal));

    private sealed class Laid
    {
        public Task<SeasonAsset?> Season { get; set; } = Task.FromResult<SeasonAsset?>(null);

        public AssetLibrary? Uncovered { get; set; }
    }
}
