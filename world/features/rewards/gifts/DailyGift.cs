namespace Tessary.World.Features;

/// <summary>One gift for each day on which it is collected, the best of them every seventh time.</summary>
internal static class DailyGift
{
    private const int Day = 86_400;

    /// <summary>On this code the client asks for the gift anew.</summary>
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
