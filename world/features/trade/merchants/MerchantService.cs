namespace Tessary.World.Features;

/// <summary>
/// Five merchants whom players can hire for some days. A hired merchant exchanges goods immediately, without another player.
/// </summary>
internal static class MerchantService
{
    private const int Count = 5;
    private const int Hour = 3600, Day = 24 * Hour, CallerInterval = 10 * Hour, CoinsPerGood = 5;

    /// <summary>How many days each merchant stays, how many hours each trade takes, and his price in goods or diamonds.</summary>
    private static readonly (int Days, int Hours, string? Good, int Price)[] Merchants =
    [
        (3, 2, "marble", 120), (3, 4, "planks", 150), (5, 4, "crystal", 90), (7, 6, null, 90), (7, 8, null, 140),
    ];

    public static IEnumerable<MerchantConfigVO> Terms() => Merchants.Select((merchant, index) => new MerchantConfigVO
    {
        id = index + 1,
        hiringDuration = merchant.Days * Day,
        cooldownDuration = merchant.Hours * Hour,
        metadata =
        [
            .. Enumerable.Range(1, 15).Select(level => new MerchantMetadataVO
            {
                mainHallLevel = level,
                hiringCosts = Resources.Record(CostOf(index, level)),
                offerAmount = AmountAt(level),
            }),
        ],
    });

    public static List<MerchantVO> Describe(Turn turn) => TradeRules.TraderLevel(turn.City) == 0
        ? []
        :
        [
            .. Enumerable.Range(1, Count).Select(id =>
            {
                var hired = Find(turn, id);
                return new MerchantVO
                {
                    id = id,
                    state = hired is null ? "for_hire" : hired.BusyUntil > turn.Now ? "trade_active" : "ready",
                    availableIn = (int)Math.Max(0, (hired?.BusyUntil ?? 0) - turn.Now),
                    timeLeft = (int)Math.Max(0, (hired?.HiredUntil ?? 0) - turn.Now),
                };
            }),
        ];

    public static void GetMerchants(Turn turn, RequestMerchantServiceGetMerchants _) => Tell(turn);

    public static void HireMerchant(Turn turn, RequestMerchantServiceHireMerchant request)
    {
        if (request.merchantId is < 1 or > Count || Find(turn, request.merchantId) is not null)
            throw new RefusalException("Nobody to hire", "That merchant is already in your service.");

        // An upgrade of the Main Hall raises the price only when the client has been told of its end.
        Treasury.Pay(turn.City, CostOf(request.merchantId - 1, HallLevel(turn.Earlier)));
        turn.City.Merchants.RemoveAll(merchant => merchant.Id == request.merchantId);
        turn.City.Merchants.Add(
            new HiredMerchant
            {
                Id = request.merchantId,
                HiredUntil = turn.Now + Merchants[request.merchantId - 1].Days * Day,
                NextCaller = turn.Now + CallerInterval,
            });
        Tell(turn);
    }

    public static void FinishCooldown(Turn turn, RequestMerchantServiceFinishCooldown request)
    {
        var merchant = Hired(turn, request.merchantId);
        if (merchant.BusyUntil <= turn.Now)
            return;
        Treasury.Pay(turn.City, Resources.Premium, Prices.OfHurrying(merchant.BusyUntil - turn.Now));
        merchant.BusyUntil = 0;
        Tell(turn);
    }

    public static void Trade(Turn turn, RequestMerchantServiceTrade request)
    {
        var merchant = Hired(turn, request.merchantId);
        var gives = request.offer;
        var wants = request.demand;
        if (merchant.BusyUntil > turn.Now)
            throw new RefusalException("Not ready", "The merchant is still on his way.");
        if (!TradeRules.AreTradable(turn.City, gives, wants) || gives.value > AmountAt(HallLevel(turn))
            || !Array.Exists(TradeRules.Tiers, tier => tier.Contains(gives.good_id) && tier.Contains(wants.good_id))
            || wants.value != (int)(gives.value * TradeRules.WorthOf(gives.good_id) / TradeRules.WorthOf(wants.good_id)))
            throw new RefusalException("No such trade", "The merchant does not trade that.");
        Treasury.Pay(turn.City, gives.good_id, gives.value);
        Treasury.Receive(turn.City, wants.good_id, wants.value);
        merchant.BusyUntil = turn.Now + Merchants[merchant.Id - 1].Hours * Hour;
        turn.Did(new Traded(gives.good_id, gives.value));
        Tell(turn);
    }

    public static bool Hurry(Turn turn, int merchantId, int seconds)
    {
        if (Find(turn, merchantId) is not { } merchant || merchant.BusyUntil <= turn.Now)
            return false;
        merchant.BusyUntil = Math.Max(turn.Now, merchant.BusyUntil - seconds);
        Tell(turn);
        return true;
    }

    /// <summary>
    /// Lets neighbours trade with merchants who are not busy, also while the player is away. Each neighbour pays the player some
    /// coins. The player is told only of each merchant's last trade, because a week's trades would fill the list of notices.
    /// </summary>
    public static void LetOthersTrade(Turn turn)
    {
        foreach (var merchant in turn.City.Merchants.Where(each => each.NextCaller > 0))
        {
            var caller = 0;
            while (Math.Max(merchant.NextCaller, merchant.BusyUntil) is var visit
                && visit <= turn.Now && visit < merchant.HiredUntil)
            {
                caller = Locals.IdAt((int)((merchant.NextCaller / Hour + 7 * merchant.Id) % Locals.Count));
                merchant.NextCaller = visit + CallerInterval;
                Treasury.Receive(turn.City, Resources.Money, CoinsPerGood * AmountAt(HallLevel(turn)));
            }

            if (caller == 0)
                continue;
            Notifier.Tell(turn, new Notice { Type = Notice.MerchantTraded, Player = caller }, replaced: merchant.LastNotice);
            merchant.LastNotice = turn.City.LastNotice;
        }
    }

    /// <summary>
    /// Tells the client when merchants have returned from a trade. Must be called after <see cref="LetOthersTrade"/>, which needs
    /// to know how long they were away.
    /// </summary>
    public static void WelcomeBack(Turn turn)
    {
        var returned = turn.City.Merchants.FindAll(merchant => merchant.BusyUntil > 0 && merchant.BusyUntil <= turn.Now);
        returned.ForEach(merchant => merchant.BusyUntil = 0);
        if (returned.Count > 0)
            Tell(turn);
    }

    private static void Tell(Turn turn) =>
        turn.Responses.Add(new ResponseMerchantServiceUpdateMerchants { ResponseData = Describe(turn) });

    private static HiredMerchant? Find(Turn turn, int id) =>
        turn.City.Merchants.Find(merchant => merchant.Id == id && merchant.HiredUntil > turn.Now);

    private static HiredMerchant Hired(Turn turn, int id) =>
        Find(turn, id) ?? throw new RefusalException("Not hired", "That merchant is not in your service.");

    private static int HallLevel(Turn turn) => turn.City.Find(Role.TownHall)!.Finished!.Level;

    private static int AmountAt(int level) => 40 + 30 * level;

    private static Amounts CostOf(int index, int level) => Merchants[index] is { Good: { } good } merchant
        ? new Amounts { [good] = merchant.Price * (2 + level) / 3 }
        : new Amounts { [Resources.Premium] = Merchants[index].Price };
}
