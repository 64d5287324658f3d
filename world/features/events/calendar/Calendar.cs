using Tessary.World.Storage;

namespace Tessary.World.Features;

/// <summary>
/// Computes which events take place when, from the clock and the world's <see cref="Origin"/>. Nothing is stored.
/// </summary>
internal readonly struct Calendar(Origin origin, long now)
{
    public const int Day = 86_400;

    /// <summary>The currency events, in the order in which they take place.</summary>
    public static readonly (string SubType, string Type)[] CurrencyEvents =
    [
        ("carnival_xx", "theaterEvent"), ("theater_zodiac", "theaterEvent"), ("merge_dwarvengame", MergeTheme.Type),
        ("tile_amuni", "tileEvent"), ("scroll_aquatic", "theaterEvent"), ("shuffle_garden", "shuffleEvent"),
        ("merge_kitchen", MergeTheme.Type), ("theater_easter", "theaterEvent"), ("tile_mistyforest", "tileEvent"),
        ("scroll_sorcerers", "theaterEvent"), ("shuffle_postal", "shuffleEvent"),
    ];

    private static readonly string[] Seasons = ["season_dreams", "season_joy"];

    public Occasion? Running(Recurring kind) => Latest(kind) is var latest && latest.End > now ? latest : null;

    /// <summary>The event of this kind that will begin next.</summary>
    public Occasion Next(Recurring kind) => Get(kind, Latest(kind).Number + 1);

    /// <summary>The event of this kind that is running, or else the one that ended last.</summary>
    public Occasion Latest(Recurring kind)
    {
        var (days, pause) = RhythmOf(kind);
        return Get(kind, (int)(Math.Max(0, now - origin.Founded) / ((days + pause) * Day)));
    }

    /// <summary>Finds an event by its <see cref="Occasion.Id"/>.</summary>
    public Occasion Find(int id)
    {
        var (number, kind) = Math.DivRem(id - 1, Enum.GetValues<Recurring>().Length);
        return Get((Recurring)kind, number);
    }

    public Occasion Get(Recurring kind, int number)
    {
        var (days, pause) = RhythmOf(kind);
        var start = origin.Founded + (long)number * (days + pause) * Day;
        var (type, subType) = kind switch
        {
            Recurring.Spire => ("spireEvent", "spireEvent"),
            Recurring.Tournament => ("tournament", Good.All[PlaceInRotation(number, Good.All.Length)].Id),
            Recurring.Season => ("seasonPass", Seasons[PlaceInRotation(number, Seasons.Length)]),
            Recurring.Challenge => ("challengeEvent", "challengeEvent"),
            Recurring.FellowshipAdventure => ("multiplayerEvent", "multiplayerEvent"),
            _ => CurrencyEvent(number),
        };
        return new Occasion(kind, number, type, subType, start, start + days * Day);
    }

    private static (int Days, int Pause) RhythmOf(Recurring kind) => kind switch
    {
        Recurring.Spire => (6, 1),
        Recurring.Tournament => (5, 2),
        Recurring.Season => (28, 2),
        Recurring.Challenge => (4, 6),
        Recurring.FellowshipAdventure => (6, 8),
        _ => (7, 1),
    };

    private (string Type, string SubType) CurrencyEvent(int number)
    {
        var first = origin.FirstEvent;
        var asked = Array.FindIndex(CurrencyEvents, each => each.SubType == first);
        var index = asked < 0 ? PlaceInRotation(number, CurrencyEvents.Length) : (asked + number) % CurrencyEvents.Length;
        return (CurrencyEvents[index].Type, CurrencyEvents[index].SubType);
    }

    // The world's seed decides where a rotation begins.
    private int PlaceInRotation(int number, int length) => (int)(((uint)origin.Seed + number) % length);
}
