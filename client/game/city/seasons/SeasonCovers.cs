using Tessary.Client.Game.City.Views.Land;

namespace Tessary.Client.Game.City.Seasons;

/// <summary>Gives pictures the look of the season, such as snow on roofs and other colours for grass.</summary>
public static class SeasonCovers
{
    private const string Sprites = "sprites/", CoarseSprites = Sprites + "low/";

    /// <summary>The assets without the things that the season draws over pictures, such as snow on a roof.</summary>
    public static AssetLibrary Uncovered => Stage.Current.Get<AppliedSeason>() is { Season.Result.Covers: not null } state
        ? state.Uncovered ??= new AssetLibrary(Stage.Current.Assets.Source, Stage.Current.Assets.Fallback) { CoverOf = _ => null }
        : Stage.Current.Assets;

    /// <summary>
    /// Returns the name of the season's replacement for an effect, or the given name if there is no replacement.
    /// </summary>
    public static string EffectFor(string name) =>
        Stage.Current.Get<AppliedSeason>().Season.Result?.Effects.GetValueOrDefault(name) ?? name;

    /// <summary>Sets the season. Pictures that are in use keep their old look.</summary>
    public static void Apply(SeasonAsset? season)
    {
        var isOther = Stage.Current.Get<AppliedSeason>().Season.Result?.SeasonName != season?.SeasonName;
        Apply(Task.FromResult(season));
        if (isOther)
            Stage.Current.Assets.ReleaseUnused();
    }

    /// <summary>Sets the season by today's date, for the time before the server has sent the season.</summary>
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

    // Both resolutions of a picture have the same cover, such as the snow on a roof.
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
