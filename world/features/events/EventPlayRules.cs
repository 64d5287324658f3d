namespace Tessary.World.Features;

/// <summary>The rules of currency events: their chests, their prizes and the exclusive reward of each day.</summary>
internal static class EventPlayRules
{
    public const int ExchangePrice = 25;

    private const int FirstTokens = 120, Offered = 3, GenerousDay = 4;

    public static Theme? ThemeOf(Occasion? occasion) => occasion is null ? null : Theme.Find(occasion.SubType);

    /// <summary>The currency event that the player is in, if the world has a theme for it.</summary>
    public static (Occasion Occasion, Theme Theme)? RunningTheme(Turn turn) =>
        EventLine.Running(turn) is { } running && ThemeOf(running) is { } theme ? (running, theme) : null;

    /// <summary>Prepares the player's data for a new event, or for a new day of the event.</summary>
    public static void CatchUp(Turn turn)
    {
        SettleLast(turn);
        if (EventLine.Running(turn) is not { } running || ThemeOf(running) is not { } theme)
            return;
        var city = turn.City;
        if (city.EventPlay.Occasion != running.Id)
        {
            city.EventPlay = new EventPlay { Occasion = running.Id, Offer = theme.Chests.Length == 0 ? [] : [0, 1, 2] };
            Set(city, EventChest.Currency, FirstTokens);
            Set(city, EventChest.Payback, 0);
            Set(city, EventChest.Charges, 1);
            foreach (var (currency, _, _) in theme.MoreCurrencies)
                Set(city, currency, 0);
            theme.Begin(turn);
        }

        var play = city.EventPlay;
        if (running.DayAt(turn.Now) is var today && today <= play.LastDay)
            return;
        Set(city, EventChest.Charges, Math.Min(EventChest.MostCharges, city.Stock[EventChest.Charges] + today - play.LastDay));
        play.LastDay = today;
        play.Exchanges = 0;
    }

    public static List<AbstractSeasonalEventPropertyVO> Properties(Turn turn, Occasion occasion)
    {
        var play = turn.City.EventPlay;
        if (play.Occasion != occasion.Id)
            return [];
        List<AbstractSeasonalEventPropertyVO> properties =
        [
            new TotalPaybackEventPropertyVO { totalPayback = play.Payback },
            new LastCollectedPaybackCurrencyVO { lastPayback = play.LastPayback },
            new EpisodeBasedEventPropertyVO
            {
                episodeNumber = occasion.DayAt(turn.Now) + 1,
                nextIn = (int)(occasion.StartOf(occasion.DayAt(turn.Now) + 1) - turn.Now),
                reRollPremiumCosts = ExchangePrice,
            },
            RoyalPass.Describe(play),
        ];
        if (ThemeOf(occasion) is { HasPrizeChests: true } theme && play.PrizesWon >= EventChest.Prizes.Length)
        {
            properties.Add(new CurrentIterableChestIdVO
            {
                chestId = EventChest.PrizeId(theme, EventChest.PrizeAfter(play.PrizesWon)),
            });
        }

        return properties;
    }

    public static List<ChestRotationVO> Rotation(Turn turn, Theme theme) =>
    [
        .. turn.City.EventPlay.Offer.Select((kind, slot) => new ChestRotationVO
        {
            chestId = EventChest.Id(theme, kind), eventSubType = theme.Id, slotOrder = slot,
        }),
    ];

    public static List<string> PrizesGone(Turn turn) => ThemeOf(EventLine.Running(turn)) is { HasPrizeChests: true } theme
        ? [.. Enumerable.Range(0, Math.Min(turn.City.EventPlay.PrizesWon, EventChest.Prizes.Length))
            .Select(prize => EventChest.PrizeId(theme, prize))]
        : [];

    /// <summary>
    /// The offer that announces double payback (points towards the event's prizes). Null except on the one day that has it.
    /// </summary>
    public static Sale? DoublePayback(Turn turn) =>
        EventLine.Running(turn) is { } running && ThemeOf(running) is { Chests.Length: > 0 }
        && running.DayAt(turn.Now) == GenerousDay
            ? new Sale(6, $"double_payback_offer_{GenerousDay + 1}", "eventWindow", running.StartOf(GenerousDay + 1))
            : null;

    public static Reward? ExclusiveOf(Turn turn) =>
        RunningTheme(turn) is { Occasion: var running } ? ExclusiveOn(running.DayAt(turn.Now), turn) : null;

    /// <summary>The exclusive reward on a day of the event that the player is in, or was in last.</summary>
    public static Reward ExclusiveOn(int day, Turn turn) =>
        EventChest.Exclusives[(day + 3 * turn.City.EventPlay.Exchanges) % EventChest.Exclusives.Length];

    /// <summary>
    /// Opens a chest. The payback in it (points towards the event's prizes) may win the player the next prize as well.
    /// </summary>
    public static ChestRewardGroupVO Open(Turn turn, string chest, int occasionId)
    {
        var theme = Current(turn, occasionId);
        var play = turn.City.EventPlay;
        var slot = play.Offer.FindIndex(kind => EventChest.Id(theme, kind) == chest);
        if (slot < 0)
            return new ChestRewardGroupVO
            {
                openedChestRewards = theme.Open(turn, chest) ?? throw NotOnOffer(),
                grandPrizeRewards = []
            };
        var (price, payback, _) = EventChest.Kinds[play.Offer[slot]];
        Treasury.Pay(turn.City, EventChest.Currency, price);
        var found = EventFile.Pools(theme).First(pool => pool.Id.EndsWith(chest, StringComparison.Ordinal)).Draw(turn.Chance);
        var group = new ChestRewardGroupVO
        {
            openedChestRewards = Give(turn, found),
            grandPrizeRewards = AddPayback(turn, payback * (DoublePayback(turn) is null ? 1 : 2))
        };
        play.Offer = [.. Enumerable.Range(0, theme.Chests.Length).OrderBy(_ => turn.Chance.Next()).Take(Offered).Order()];
        return group;
    }

    /// <summary>Gives the player what was in a chest. This may be the exclusive reward of the day.</summary>
    public static List<RewardVO> Give(Turn turn, Reward found) =>
        turn.Give(found.Type == EventChest.Exclusive ? ExclusiveOf(turn)! : found);

    /// <summary>Adds payback, which is progress towards the next prize. Returns the prize if the player wins it now.</summary>
    public static List<RewardVO> AddPayback(Turn turn, int payback)
    {
        var play = turn.City.EventPlay;
        play.Payback += payback;
        play.LastPayback = payback;
        Treasury.Receive(turn.City, EventChest.Payback, payback);
        var (cost, prize) = EventChest.Prizes[EventChest.PrizeAfter(play.PrizesWon)];
        if (Theme.Find(turn.Calendar.Find(play.Occasion).SubType) is not { HasPrizeChests: true }
            || turn.City.Stock[EventChest.Payback] < cost)
            return [];
        Treasury.Pay(turn.City, EventChest.Payback, cost);
        play.PrizesWon++;
        return turn.Give(MainPrize.Of(turn).Resolve(prize));
    }

    /// <summary>Sells what an event offers besides chests, such as tokens or the royal pass.</summary>
    public static List<RewardVO> Buy(Turn turn, string chest)
    {
        var theme = Current(turn, turn.City.EventPlay.Occasion);
        for (var i = 0; i < EventChest.Packs.Length; i++)
        {
            if (chest != EventChest.PackId(theme, i))
                continue;
            Treasury.Pay(turn.City, Resources.Premium, EventChest.Packs[i].Diamonds);
            return turn.Give(Reward.Of(EventChest.Currency, EventChest.Packs[i].Amount));
        }

        if (chest == RoyalPass.ChestId(theme) && !turn.City.EventPlay.HasRoyalPass)
        {
            Treasury.Pay(turn.City, Resources.Premium, RoyalPass.Price);
            return turn.Give(Reward.Token(RoyalPass.Token));
        }

        if (chest == EventChest.ExchangeId(theme))
            Treasury.Pay(turn.City, EventChest.Charges, 1);
        else if (chest == EventChest.PaidExchangeId(theme))
            Treasury.Pay(turn.City, Resources.Premium, ExchangePrice);
        else
            return theme.Open(turn, chest) ?? throw NotOnOffer();
        turn.City.EventPlay.Exchanges++;
        return [ExclusiveOf(turn)!.Record(turn.City)];
    }

    public static Theme Current(Turn turn, int occasionId) =>
        EventLine.Running(turn) is { } running && running.Id == occasionId && ThemeOf(running) is { } theme
            ? theme
            : throw new RefusalException("Event over", "This event has ended.", RefusalException.JustEnded);

    /// <summary>Gives the player the rewards that were reached in the last event, but not claimed before its end.</summary>
    private static void SettleLast(Turn turn)
    {
        var play = turn.City.EventPlay;
        if (play.Occasion == 0 || play.IsSettled || turn.Calendar.Find(play.Occasion).End > turn.Now)
            return;
        play.IsSettled = true;
        var onBoard = ThemeOf(turn.Calendar.Find(play.Occasion))?.LeftOnBoard(turn) ?? [];
        if (RoyalPass.TakeUnclaimed(play).Concat(onBoard).ToList() is { Count: > 0 } left)
            turn.Owe(Prize.EventEnd, left.Select(MainPrize.Of(turn).Resolve));
        if (EventLeagues.Reached(turn, turn.Calendar.Find(play.Occasion)) is { } league)
            turn.City.PrizesOwed.Add(league);
    }

    private static RefusalException NotOnOffer() => new("Not on offer", "This chest is not on offer any more.");

    private static void Set(City city, string resource, int amount) => city.Stock.Add(resource, amount - city.Stock[resource]);
}
