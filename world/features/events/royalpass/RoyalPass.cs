namespace Tessary.World.Features;

/// <summary>
/// Two rows of prizes that players reach with points (payback) from an event. Only buyers of the pass get the royal prizes.
/// </summary>
internal static class RoyalPass
{
    public const string Token = "royal_pass";
    public const int Price = 750;

    /// <summary>
    /// Players reach the first step immediately. The last three steps are repeated for as long as the event lasts.
    /// </summary>
    private static readonly (int Delta, Reward Grand, Reward Royal)[] Steps =
    [
        (0, Reward.Flexible("coins"), Reward.Of(Resources.Premium, 100)),
        (10, Reward.Flexible("supplies"), Reward.Kit("tome_trade")),
        (10, MainPrize.Part(0), Reward.Building("Culture2")),
        (12, Reward.Kit("tome_trade"), Reward.Of(Resources.Knowledge, 15)),
        (12, Reward.Of(Resources.Knowledge, 5), Reward.Kit("tome_wisdom", 2)),
        (12, MainPrize.Part(1), MainPrize.Part(4)),
        (14, Reward.Of(Resources.Premium, 40), Reward.Of(Resources.Premium, 150)),
        (14, Reward.Kit("tome_wisdom"), Reward.Kit("tome_beauty")),
        (14, MainPrize.Part(2), Reward.Of(Resources.Knowledge, 25)),
        (14, Reward.Of(Resources.Knowledge, 10), Reward.Flexible("goods", 6)),
        (14, MainPrize.Part(3), MainPrize.Part(1)),
        (14, MainPrize.Part(4), MainPrize.Part(2)),
        (14, Reward.Flexible("coins", 2), Reward.Flexible("coins", 4)),
        (14, Reward.Of(Resources.Knowledge, 6), Reward.Of(Resources.Knowledge, 15)),
        (14, Reward.Kit("tome_trade"), Reward.Of(Resources.Premium, 60)),
    ];

    private const int Repeated = 3;

    private const int BonusEffect = 390;

    /// <summary>Quests pay this fraction more event currency to players who have the royal pass.</summary>
    private const double BonusShare = 0.2;

    public static EffectConfigVO QuestBonus => new()
    {
        effectId = BonusEffect,
        action = "extra_ec1_on_quest_finish",
        modifier = "factor",
        type = "event",
        origins = [],
        targets = [],
        values = new() { [1] = BonusShare },
    };

    public static EffectVO Bonus(int seconds) =>
        new() { confId = BonusEffect, ownerId = "0", level = 1, remainingTime = seconds, type = "event" };

    /// <summary>How much more event currency a quest pays to a player with the pass; 0 without the pass.</summary>
    public static int BonusOn(City city, int amount) => city.EventPlay.HasRoyalPass ? (int)Math.Ceiling(amount * BonusShare) : 0;

    public static string ChestId(Theme theme) => $"{theme.Id}_{Token}";

    public static RoyalPassPrizesComponentVO Component(Theme theme)
    {
        var main = MainPrize.Of(theme);
        return new RoyalPassPrizesComponentVO
        {
            subtype = theme.Id,
            grandPrizeRewards = Records(step => step.Grand),
            royalPrizeRewards = Records(step => step.Royal),
        };

        List<RoyalPassRewardVO> Records(Func<(int, Reward Grand, Reward Royal), Reward> prize) =>
        [
            .. Steps.Select((step, index) => new RoyalPassRewardVO
            {
                reward = EventFile.Record(main.Resolve(prize(step))), delta = step.Delta,
                    iterable = index >= Steps.Length - Repeated,
            }),
        ];
    }

    public static RoyalPassProgressVO Describe(EventPlay play)
    {
        var reached = StepsReached(play.Payback);
        return new RoyalPassProgressVO
        {
            hasRoyalPass = play.HasRoyalPass,
            currentGrandPrizeIndex = play.GrandPrizesClaimed,
            currentRoyalPrizeIndex = play.RoyalPrizesClaimed,
            isGrandPrizeClaimable = play.GrandPrizesClaimed < reached,
            isRoyalPrizeClaimable = play.HasRoyalPass && play.RoyalPrizesClaimed < reached,
            nextReachableRewardIndex = reached,
        };
    }

    public static List<RewardVO> ClaimGrandPrize(Turn turn) => Claim(turn, TakeNext(Play(turn), isRoyal: false));

    public static List<RewardVO> ClaimRoyalPrize(Turn turn) => Claim(turn, TakeNext(Play(turn), isRoyal: true));

    public static List<RewardVO> ClaimAll(Turn turn) => Claim(turn, [.. TakeUnclaimed(Play(turn))]);

    /// <summary>Marks all reached prizes as claimed, and returns them: first the grand prizes, then the royal ones.</summary>
    public static IEnumerable<Reward> TakeUnclaimed(EventPlay play) => new[] { false, true }.SelectMany(isRoyal =>
    {
        List<Reward> prizes = [];
        while (TakeNext(play, isRoyal) is [var prize])
            prizes.Add(prize);
        return prizes;
    });

    private static EventPlay Play(Turn turn)
    {
        EventPlayRules.Current(turn, turn.City.EventPlay.Occasion);
        return turn.City.EventPlay;
    }

    private static List<RewardVO> Claim(Turn turn, Reward[] prizes) =>
        prizes.Length > 0 ? turn.Give([.. prizes.Select(MainPrize.Of(turn).Resolve)])
        : throw new RefusalException("Not reached yet", "There is no prize to claim now.");

    private static Reward[] TakeNext(EventPlay play, bool isRoyal)
    {
        var claimed = isRoyal ? play.RoyalPrizesClaimed : play.GrandPrizesClaimed;
        if (claimed >= StepsReached(play.Payback) || (isRoyal && !play.HasRoyalPass))
            return [];
        if (isRoyal)
            play.RoyalPrizesClaimed++;
        else
            play.GrandPrizesClaimed++;
        var (_, grand, royal) = Step(claimed);
        return [isRoyal ? royal : grand];
    }

    private static int StepsReached(int payback)
    {
        var reached = 0;
        while ((payback -= Step(reached).Delta) >= 0)
            reached++;
        return reached;
    }

    private static (int Delta, Reward Grand, Reward Royal) Step(int index) =>
        Steps[index < Steps.Length ? index : Steps.Length - Repeated + (index - Steps.Length) % Repeated];
}
