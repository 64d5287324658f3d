/*
 * Builds what the client must know about a theme before anybody plays it. Of gathers the
 * components for one theme, and ChestsOf supplies the largest group: everything that can be opened
 * or bought, with cost and sure reward. Pools and PrizesOnTheWay turn the same EventChest tables
 * into the draws and the prize track. EventPlayRules charges by these tables and recognises chests
 * by the same ids, so a change to a price or an id belongs in EventChest or RoyalPass and not
 * here.
 */
namespace Tessary.World.Features;

/// <summary>Describes a currency event to the client: its texts, chests and prizes.</summary>
internal static class EventFile
{
    private const string Farewell = "What you have won stays yours. What you have not spent by the end of the event is gone, even if you bought it.";

    private static RewardVO Exchange => new() { id = "exchange", type = "episodic_reward_reroll", subType = "", amount = 1 };

    /// <summary>
    /// Describes the theme in general and not one run of it, so the occasion passed to EventLine
    /// carries only zeros besides its type and theme.
    /// </summary>
    public static SeasonalEventStaticDataVO Of(Theme theme, string type) => new()
    {
        type = type,
        subtype = theme.Id,
        components =
        [
            Texts(theme),
            new EventIntroComponentVO { type = type, subtype = theme.Id, headline = theme.Greeting,
                instructions = [.. theme.Instructions] },
            Help(theme, type),
            RoyalPass.Component(theme),
            EventLeagues.Component(theme, type),
            .. ChestsOf(theme),
            .. theme.Components,
            .. EventLine.Components(new Occasion(Recurring.CurrencyEvent, 0, type, theme.Id, 0, 0)),
        ],
    };

    /// <summary>
    /// Pairs each chest name with the kind at the same index, so a theme may not have more chests
    /// than EventChest.Kinds has entries. EventPlayRules.Open finds the pool again by the chest id
    /// at the end of the pool's id.
    /// </summary>
    public static IEnumerable<Pool> Pools(Theme theme) =>
        theme.Chests.Select((_, index) => Pool.OfChest(EventChest.Id(theme, index), EventChest.Kinds[index].Contents))
            .Concat(theme.Pools);

    /// <summary>The prizes that players win by collecting points (payback), each with the total that is needed for it.</summary>
    public static IEnumerable<IntermediateRewardVO> PrizesOnTheWay(Theme theme)
    {
        // Costs are stored per prize, but the client gets running totals: costs of 10 and 15
        // become 10 and 25. This matches EventPlay.Payback, which keeps growing when a prize is
        // won, whereas the payback in the city's stock is paid away.
        var total = 0;
        foreach (var (cost, prize) in EventChest.Prizes)
        {
            // The prize is resolved for the theme first, since it may depend on the theme's main
            // prize. No people is given, because the table is shared by all players.
            var reward = MainPrize.Of(theme).Resolve(prize).Record<IntermediateRewardVO>((People?)null);
            total += cost;
            reward.eventSubType = theme.Id;
            reward.requiredPayback = total;
            yield return reward;
        }
    }

    /// <summary>
    /// The description stays empty. The size defaults to 0, and ChestsOf passes the index of a
    /// chest or pack for it.
    /// </summary>
    public static ChestVO Chest(Theme theme, string type, string id, string name, int size = 0, bool isRepeated = false) =>
        new() { id = id, type = type, subType = theme.Id, name = name, description = "", size = size, iterable = isRepeated };

    /// <summary>
    /// Describes chests to the client: their names, their costs, and the rewards that they are sure to contain.
    /// </summary>
    public static IEnumerable<AbstractStaticDataComponentVO> Describe(
        List<(ChestVO Chest, Amounts Costs, RewardVO[] Rewards)> chests) =>
    [
        new ChestsComponentVO { chests = chests.ConvertAll(each => each.Chest) },
        new ChestCostsComponentVO
        {
            chestCosts = chests.ConvertAll(
                each => new ChestCostsVO { chestId = each.Chest.id, costs = Resources.Record(each.Costs) }),
        },
        new ChestRewardsComponentVO
        {
            rewards = chests.ConvertAll(each => new ChestRewardVO { chestId = each.Chest.id, rewards = [.. each.Rewards] }),
        },
    ];

    public static RewardVO Record(Reward reward) => reward.Record<RewardVO>((People?)null);

    private static CurrencyEventsComponentVO Texts(Theme theme) => new()
    {
        id = theme.Id,
        paymentHeaderText = theme.Shop,
        toolShopHeaderText = theme.ToolShop,
        eventWindowPrompt = theme.Prompt,
        treasureHint = "A chest lies beside your city!",
        milestoneQuestGiver = "humans_storyteller",
        mainRewardType = MainPrize.Of(theme).Type,
        mainRewardId = MainPrize.Of(theme).Building,
        evolutionItemId = MainPrize.Of(theme).EvolveItem,
        currencies =
        [
            new() { id = EventChest.Currency, name = theme.Currency.Name, description = theme.Currency.Description },
            new() { id = EventChest.Payback, name = theme.Payback.Name, description = theme.Payback.Description },
            .. theme.MoreCurrencies.Select(
                each => new EventCurrencyVO { id = each.Id, name = each.Name, description = each.Description }),
        ],
    };

    /// <summary>
    /// Only the last page gets the farewell text, so a theme without help pages never shows it.
    /// </summary>
    private static HelpDataComponentVO Help(Theme theme, string type) => new()
    {
        type = type,
        subType = theme.Id,
        title = theme.Name,
        rules = [],
        tabs = [.. theme.Help.Select((page, index) => new HelpTabDataVO
        {
            title = page.Title, headline = page.Headline, instructions = [.. page.Steps],
                description = index == theme.Help.Length - 1 ? Farewell : null,
        })],
    };

    /// <summary>
    /// Lists in turn the chests, the prizes if the theme has prize chests, the currency packs, the
    /// royal pass and the two ways to exchange the daily reward. Those two differ only in id and
    /// cost: one charge, or 25 of the premium currency. A prize is marked as repeatable from index
    /// EventChest.FirstRepeated on.
    /// </summary>
    private static IEnumerable<AbstractStaticDataComponentVO> ChestsOf(Theme theme)
    {
        List<(ChestVO Chest, Amounts Costs, RewardVO[] Rewards)> chests =
        [
            .. theme.Chests.Zip(EventChest.Kinds, (name, kind) => (name, kind)).Select((each, index) => (
                Chest("event_chest", EventChest.Id(theme, index), each.name, index),
                new Amounts { [EventChest.Currency] = each.kind.Price }, Only(Reward.Of(EventChest.Payback, each.kind.Payback)))),
            .. (theme.HasPrizeChests ? EventChest.Prizes : []).Select((prize, index) => (
                Chest(
                    "event_grand_prize", EventChest.PrizeId(theme, index), theme.Name,
                    0, isRepeated: index >= EventChest.FirstRepeated),
                new Amounts { [EventChest.Payback] = prize.Cost }, Only(MainPrize.Of(theme).Resolve(prize.Reward)))),
            .. EventChest.Packs.Select((pack, index) => (
                Chest("event_currency_option", EventChest.PackId(theme, index), theme.Currency.Name, index),
                new Amounts { [Resources.Premium] = pack.Diamonds }, Only(Reward.Of(EventChest.Currency, pack.Amount)))),
            (
                Chest(Reward.OfToken, RoyalPass.ChestId(theme), "Royal Prizes Pass", 0),
                new Amounts { [Resources.Premium] = RoyalPass.Price },
                Only(Reward.Token(RoyalPass.Token))),
            (Chest("", EventChest.ExchangeId(theme), "", 0), new Amounts { [EventChest.Charges] = 1 }, [Exchange]),
            (
                Chest("", EventChest.PaidExchangeId(theme), "", 0),
                new Amounts { [Resources.Premium] = EventPlayRules.ExchangePrice }, [Exchange]),
        ];
        // Splits each entry over three components, which the chest id ties together, so ids must
        // be unique within this list.
        return Describe(chests);

        // Fills in the theme for the entries above. The class name in the call is needed, or the
        // name would mean this local function.
        ChestVO Chest(string type, string id, string name, int size, bool isRepeated = false) =>
            EventFile.Chest(theme, type, id, name, size, isRepeated);
    }

    private static RewardVO[] Only(Reward reward) => [Record(reward)];
}
