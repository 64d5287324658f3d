namespace Tessary.World.Features;

/// <summary>Ranks the players of an event by the points that they have gathered.</summary>
internal static class EventLeagues
{
    private const int Hour = 3600, MostPayback = 160, LeastStep = 5;

    private static readonly (string Name, int Percent, Reward[] Rewards)[] All =
    [
        ("Diamond", 1, [Reward.Of(Resources.Premium, 250), Reward.Building("Culture4"), Reward.Kit("tome_beauty", 2)]),
        ("Gold", 5, [Reward.Of(Resources.Premium, 120), Reward.Kit("tome_beauty"), Reward.Of(Resources.Knowledge, 20)]),
        ("Silver", 20, [Reward.Building("Culture3"), Reward.Of(Resources.Knowledge, 12)]),
        ("Bronze", 50, [Reward.Kit("tome_wisdom"), Reward.Flexible("goods", 2)]),
        ("Copper", 100, [Reward.Flexible("supplies")]),
    ];

    public static EventLeagueComponentVO Component(Theme theme, string type) => new()
    {
        type = type,
        subtype = theme.Id,
        description = "All that you gather in this event counts. When it ends, your league rewards you.",
        eventLeagueConfigs =
        [
            .. All.Select(league => new EventLeagueConfigVO
            {
                name = league.Name,
                topPercentage = league.Percent,
                rewards = [.. league.Rewards.Select(reward => reward.Record<RewardVO>((People?)null))],
            }),
        ],
    };

    public static ServerResponse Progress(Turn turn, Occasion running) => new ResponseEventLeagueServiceUpdateEventLeagueProgress
    {
        ResponseData = new EventLeagueProgressVO
        {
            currentPoints = turn.City.EventPlay.Payback,
            minimumPoints = Minimum(turn.Realm.Seed, running, turn.Now),
        },
    };

    /// <summary>The prize of the league in which the player ended; null for a player who has gathered no points.</summary>
    public static PrizeOwed? Reached(Turn turn, Occasion ended)
    {
        var payback = turn.City.EventPlay.Payback;
        if (payback == 0)
            return null;
        var league = Minimum(turn.Realm.Seed, ended, ended.End).FindIndex(minimum => payback >= minimum);
        return new PrizeOwed(Prize.EventLeague, [.. All[league].Rewards]) { Occasion = ended.Id, League = league };
    }

    public static ServerResponse Announce(Turn turn, PrizeOwed prize, List<RewardVO> rewards)
    {
        var occasion = turn.Calendar.Find(prize.Occasion);
        return new ResponseEventLeagueServiceSendEventLeagueEndReward
        {
            ResponseData = new EventLeagueEndRewardVO
            {
                eventName = Theme.Find(occasion.SubType)?.Name,
                type = occasion.Type,
                subtype = occasion.SubType,
                league = prize.League,
                leagueName = All[prize.League].Name,
                rewards = rewards,
            },
        };
    }

    private static List<int> Minimum(int seed, Occasion occasion, long now)
    {
        var share = (double)((now - occasion.Start) / Hour) * Hour / (occasion.End - occasion.Start);
        var points = new int[Locals.Count];
        for (var i = 0; i < points.Length; i++)
            points[i] = (int)(Math.Pow(Zeal(seed, occasion.Id, i), 4) * MostPayback * share);
        Array.Sort(points);
        return
        [
            .. All.Select((league, index) => league.Percent == 100
                ? 0
                : Math.Max(points[^(1 + points.Length * league.Percent / 100)], LeastStep * (All.Length - 1 - index))),
        ];
    }

    // How eagerly a computer-run player takes part, from 0 to 1. The number is a hash, so it stays the same without being saved.
    private static double Zeal(int seed, int occasion, int number)
    {
        var mixed = unchecked((uint)seed * 0x9E3779B1 ^ (uint)occasion * 0x85EBCA6B ^ (uint)(number + 1) * 0xC2B2AE35);
        mixed = unchecked((mixed ^ (mixed >> 15)) * 0x2C1B3C6D);
        mixed = unchecked((mixed ^ (mixed >> 12)) * 0x297A2D39);
        return (mixed ^ (mixed >> 15)) / (double)uint.MaxValue;
    }
}
