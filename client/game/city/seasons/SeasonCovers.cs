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
    /// The assets without anything that the season draws over pictures, such as snow on a roof. Dialog windows use these assets
    /// for buildings that are shown without land around them.
    /// </summary>
    public static AssetLibrary Uncovered => Stage.Current.Get<AppliedSeason>() is { Season.Result.Covers: not null } state
        ? state.Uncovered ??= new AssetLibrary(Stage.Current.Assets.Source, Stage.Current.Assets.Fallback) { CoverOf = _ => null }
        : Stage.Current.Assets;

    /// <summary>
    /// Returns the name of the season's replacement for an effect of working buildings, such as smoke. If the season does not
    /// replace the effect, returns the given name.
    /// </summary>
    public static string EffectFor(string name) =>
        Stage.Current.Get<AppliedSeason>().Season.Result?.Effects.GetValueOrDefault(name) ?? name;

    /// <summary>
    /// Sets the season. All pictures that are loaded afterwards have the season's look. If the season has changed, all pictures
    /// that are not in use are released, so that they are loaded again.
    /// </summary>
    public static void Apply(SeasonAsset? season)
    {
        var isOther = Stage.Current.Get<AppliedSeason>().Season.Result?.SeasonName != season?.SeasonName;
        Apply(Task.FromResult(season));
        if (isOther)
            Stage.Current.Assets.ReleaseUnused();
    }

    /// <summary>
    /// Uses the season of today's date, for the screens that are shown before the server has sent the season. The date is in UTC,
    /// like the server's.
    /// </summary>
    public static void ApplyForToday() => Apply(Task.Run(FindToday));

    // The season may still be loading. The worker threads that decode pictures wait for it.
    private static void Apply(Task<SeasonAsset?> season)
    {
        Stage.Current.Get<AppliedSeason>().Season = season;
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

    private sealed class AppliedSeason
    {
        public Task<SeasonAsset?> Season { get; set; } = Task.FromResult<SeasonAsset?>(null);

        public AssetLibrary? Uncovered { get; set; }
    }
}
