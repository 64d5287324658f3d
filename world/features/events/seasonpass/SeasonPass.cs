namespace Tessary.World.Features;

/// <summary>
/// The rules of a season. Quests bring experience, and experience brings levels. After the last level, experience brings
/// blessings, which open chests.
/// </summary>
internal static class SeasonPass
{
    public const string Offer = "season_pass_offer";

    private const int Day = 86_400, DaysOfWeek = 7, BlessingCost = Prices.Blessing;

    public static Reward[] WithPass =>
        [Reward.Token("season_pass"), Reward.Of(SeasonQuests.Experience, SeasonChest.PassExperience)];

    /// <summary>The season that runs now; null until it was announced to the player.</summary>
    public static Occasion? Running(Turn turn) => SeasonalEvents.Running(turn, Recurring.Season);

    /// <summary>
    /// Deals new quests every day and every week. The rewards of finished quests are given to the player first.
    /// </summary>
    public static void CatchUp(Turn turn)
    {
        var city = turn.City;
        var running = Running(turn);

        // Trades that ended before the end of the player's last day still count for the quests of that day.
        if (city.SeasonPlay is { Occasion: not 0, Day: >= 0 } last
            && turn.Calendar.Find(last.Occasion).StartOf(last.Day + 1) is var midnight && midnight <= turn.Now)
            TradeFeature.EndOffers(turn, midnight - 1);
        if (city.SeasonPlay.Occasion != (running?.Id ?? 0))
        {
            End(turn);

            // A pass that the player got between two seasons is valid for the next season.
            city.SeasonPlay = new SeasonPlay
            {
                Occasion = running?.Id ?? 0,
                HasPass = city.SeasonPlay is { Occasion: 0, HasPass: true },
            };
        }

        if (running is null)
            return;
        var play = city.SeasonPlay;
        var today = running.DayAt(turn.Now);
        if (play.Week != today / DaysOfWeek)
        {
            Collect<SeasonQuests.WeeklyQuests>(turn);
            play.Week = today / DaysOfWeek;
            play.WeeklyCollected = 0;
            Set(city, SeasonQuests.Charges, SeasonQuests.Exchanges);
            SeasonQuests.DealWeekly(turn);
        }

        if (play.Day != today)
        {
            EndDay(turn);
            play.Day = today;
            play.HasOpenedDailyChest = false;
            Set(city, SeasonQuests.Keys, 0);
            SeasonQuests.DealDaily(turn);
        }

        SeasonQuests.FillRow(turn);
        Bless(city);
    }

    public static SeasonPassPropertyVO Describe(Turn turn, Occasion season)
    {
        var play = turn.City.SeasonPlay;
        var seconds = (int)(turn.Now - season.Start);
        return new SeasonPassPropertyVO
        {
            nextDailyQuestsIn = Day - seconds % Day,
            nextWeeklyQuestsIn = DaysOfWeek * Day - seconds % (DaysOfWeek * Day),
            availableWeeklyQuestRerolls = turn.City.Stock[SeasonQuests.Charges],
            weeklyQuestsTotal = SeasonQuests.Weekly,
            weeklyQuestsCompleted = play.WeeklyCollected,
            hasSeasonPass = play.HasPass,
            claimedLevels = new(play.Claimed),
            hasClaimedDailyChest = play.HasOpenedDailyChest,
            seasonPassOfferId = Offer,
        };
    }

    public static List<RewardVO> Claim(Turn turn, int level, int index)
    {
        var play = Playing(turn);
        if (SeasonLevel.All.ElementAtOrDefault(level - 1)?.Rewards.ElementAtOrDefault(index) is not { } reward
            || level > SeasonLevel.ReachedWith(turn.City.Stock[SeasonQuests.Experience]))
            throw new RefusalException("Not reached yet", "Collect more petals to reach this level.");
        if (SeasonLevel.All[level - 1].NeedsPass && !play.HasPass)
            throw new RefusalException("Season pass needed", "This reward is for those who have the season pass.");
        if (!play.Claimed.TryAdd(level, index))
            throw new RefusalException("Claimed already", "You have had your reward for this level.");
        return turn.Give(reward);
    }

    /// <summary>
    /// Opens the chest with this id, or buys the season pass. Returns null if the id does not belong to a season.
    /// </summary>
    public static List<RewardVO>? Open(Turn turn, string? chest)
    {
        if (chest is null || !Array.Exists(SeasonTheme.All, theme => chest.EndsWith(theme.Id, StringComparison.Ordinal)))
            return null;
        var city = turn.City;
        var play = Playing(turn);
        var season = Running(turn)!.SubType;
        if (chest == SeasonChest.DailyId(season))
        {
            if (play.HasOpenedDailyChest || city.Stock[SeasonQuests.Keys] < SeasonQuests.Daily)
                throw new RefusalException("Not open yet", "The daily chest opens once a day, with four keys.");
            play.HasOpenedDailyChest = true;
            return turn.Give(InDailyChest(play, season));
        }

        if (chest == SeasonChest.PassId(season))
        {
            if (play.HasPass)
                throw new RefusalException("Yours already", "You have the pass of this season.");
            Treasury.Pay(city, Resources.Premium, SeasonChest.PassPrice);
            return turn.Give(WithPass);
        }

        var blessed = Enumerable.Range(0, SeasonChest.Blessed.Length)
            .FirstOrDefault(index => SeasonChest.BlessedId(index, season) == chest, -1);
        if (blessed < 0)
            throw new RefusalException("Not on offer", "This chest is not on offer any more.");
        if (blessed == SeasonChest.Blessed.Length - 1 && !play.HasPass)
            throw new RefusalException("Season pass needed", "This reward is for those who have the season pass.");
        Treasury.Pay(city, SeasonChest.Blessings, 1);
        return turn.Give(Reward.Chest(chest));
    }

    /// <summary>The chests of the season that runs now; null if the id is that of any other event.</summary>
    public static List<ChestRotationVO>? Rotation(Turn turn, int occasionId) =>
        Running(turn) is { } season && season.Id == occasionId ? Rotation(season) : null;

    public static List<ChestRotationVO> Rotation(Occasion season) =>
    [
        .. SeasonChest.Blessed.Select((_, index) => new ChestRotationVO
        {
            chestId = SeasonChest.BlessedId(index, season.SubType), eventSubType = season.SubType, slotOrder = index,
        }),
    ];

    public static SeasonPlay Playing(Turn turn) => Running(turn) is null
        ? throw new RefusalException("Season over", "This season has ended.", RefusalException.JustEnded)
        : turn.City.SeasonPlay;

    private static List<Reward> InDailyChest(SeasonPlay play, string season) =>
        [Reward.Chest(SeasonChest.DailyId(season)), .. play.HasPass ? (Reward[])[SeasonChest.DailyBonus] : []];

    private static void Bless(City city)
    {
        var earned = Math.Max(0, city.Stock[SeasonQuests.Experience] - SeasonLevel.Total) / BlessingCost;
        if (earned <= city.SeasonPlay.BlessingsEarned)
            return;
        Treasury.Receive(city, SeasonChest.Blessings, earned - city.SeasonPlay.BlessingsEarned);
        city.SeasonPlay.BlessingsEarned = earned;
    }

    private static void Collect<TKind>(Turn turn)
        where TKind : SeasonQuests
    {
        foreach (var quest in turn.City.Quests.Where(quest => quest.Kind is TKind && Quests.IsDone(turn, quest)).ToList())
        {
            turn.City.Quests.Remove(quest);
            turn.Give(quest.Kind.RewardsOf(quest));
        }
    }

    private static void EndDay(Turn turn)
    {
        var city = turn.City;
        var play = city.SeasonPlay;
        Collect<SeasonQuests.DailyQuests>(turn);
        if (play.Day < 0 || play.HasOpenedDailyChest || city.Stock[SeasonQuests.Keys] < SeasonQuests.Daily)
            return;
        play.HasOpenedDailyChest = true;
        turn.Owe(Prize.SeasonDay, InDailyChest(play, turn.Calendar.Find(play.Occasion).SubType));
        Notifier.Tell(turn, new Notice { Type = Notice.SeasonChest });
    }

    private static void End(Turn turn)
    {
        var city = turn.City;
        var play = city.SeasonPlay;
        if (play.Occasion == 0)
            return;
        EndDay(turn);
        Collect<SeasonQuests.WeeklyQuests>(turn);
        Bless(city);
        var season = turn.Calendar.Find(play.Occasion).SubType;
        var reached = SeasonLevel.All.Take(SeasonLevel.ReachedWith(city.Stock[SeasonQuests.Experience])).Index()
            .Where(level => !play.Claimed.ContainsKey(level.Index + 1) && (play.HasPass || !level.Item.NeedsPass));
        List<Reward> left =
        [
            .. reached.Select(level => level.Item.Rewards[0]),
            .. Enumerable.Repeat(Reward.Chest(SeasonChest.BlessedId(0, season)), city.Stock[SeasonChest.Blessings]),
        ];
        if (left.Count > 0)
        {
            turn.Owe(Prize.Season, left);
            Notifier.Tell(turn, new Notice { Type = Notice.SeasonEnd });
        }

        city.Quests.RemoveAll(quest => quest.Kind is SeasonQuests);
        foreach (var resource in (string[])[
            SeasonQuests.Experience, SeasonQuests.Keys, SeasonQuests.Charges, SeasonChest.Blessings])
            Set(city, resource, 0);
    }

    private static void Set(City city, string resource, int amount) => city.Stock.Add(resource, amount - city.Stock[resource]);
}
