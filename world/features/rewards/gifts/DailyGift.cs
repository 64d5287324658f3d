namespace Tessary.World.Features;

/// <summary>The gift that a player can collect once a day. Every seventh gift is the best one.</summary>
internal static class DailyGift
{
    private const int Day = 86_400;

    /// <summary>This error code makes the client ask for the current gift again.</summary>
    private const int AlreadyCollected = 14_000;

    private static readonly Reward[] Week =
    [
        Reward.Flexible("coins"), Reward.Of(Resources.Knowledge, 2), Reward.Flexible("supplies"), Reward.Flexible("goods"),
        Reward.Of(Resources.Knowledge, 4), Reward.Kit("tome_trade"), Reward.Of(Resources.Premium, 50),
    ];

    public static long DayOf(City city) => city.Now / Day;

    public static DailyGiftVO Describe(City city) => new()
    {
        collected = IsCollected(city),
        rewards = [Next(city).Record(city)],
        remainingTime = (int)(Day - city.Now % Day),
    };

    public static List<RewardVO> Collect(Turn turn)
    {
        var city = turn.City;
        if (IsCollected(city))
            throw new RefusalException("Already collected", "The next gift will be there tomorrow.", AlreadyCollected);
        var given = turn.GiveWhatFits(Next(city));
        city.LastGiftDay = DayOf(city);
        city.GiftsCollected++;
        return given;
    }

    private static bool IsCollected(City city) => city.LastGiftDay == DayOf(city);

    private static Reward Next(City city) => Payout.InChapter(Week[city.GiftsCollected % Week.Length], city);
}
