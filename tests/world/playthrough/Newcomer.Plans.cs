/*
 * Chooses and carries out single steps of a simulated player: quest goals, exploring and fighting,
 * training, trading, helping and building. Step in the same class tries these methods in order,
 * and each returns true once it has acted, so the chains of || stop at the first success and one
 * call does about one thing. Refused actions are caught by Can and count as false, which lets the
 * next choice be tried. All methods work on the turn and city that Visit sets, so they may only
 * run inside a visit. Building runs through Place or Raise into Prepare, which may build something
 * else first.
 */
using Tessary.World.Features;

namespace Tessary.World.Tests.Playthrough;

internal sealed partial class Newcomer
{
    /// <summary>
    /// True while an unfinished story quest has a goal with one of these two icons, or while a next
    /// technology is not open yet. It lets a player without plans explore and drill before the
    /// great goals are reached.
    /// </summary>
    private bool IsAskedToExplore =>
        city.Quests.Where(quest => quest.Kind is Story && !Quests.IsDone(turn, quest)).SelectMany(quest => quest.Goals)
        .Any(goal => goal.Icon is "quest_sc_scout" or "quest_sc_encounter")
        || Steps().Exists(each => !Research.IsOpen(city, each));

    /// <summary>Does what the quests ask for, beginning with the story. Without plans, errands come later.</summary>
    private bool Pursue() => city.Quests
        .Where(
            quest =>
                quest.OpensAt <= city.Now
                && (
                    quest.Kind is Story || (!IsSaving && quest.Kind is not AdventureQuests
                        && (IsAtHome || quest.Kind is not Errands))))
        .OrderBy(quest => quest.Kind is not Story).ToList()
        .Exists(quest => quest.Goals.Index().Any(goal =>
            goal.Item.Amount - Quests.ProgressOf(turn, quest, goal.Index) is > 0 and var missing
            && Pursue(quest, goal.Index, missing)));

    /// <summary>
    /// Takes one step towards a goal and tells whether one was taken. The caller passes only a
    /// missing amount above zero.
    /// </summary>
    private bool Pursue(QuestUnderway quest, int index, int missing)
    {
        var goal = quest.Goals[index];
        // Troops are trained only if the orders already placed fall short: with 10 missing, 6 on
        // order still leads to Train(10), but 10 on order does not. Goals with other icons can
        // only be met by paying, so without a paid resource nothing happens.
        return goal.Icon switch
        {
            "quest_sc_build" or "quest_sc_upgrade" => Build(goal),
            "quest_sc_army" => missing > city.Orders.Sum(order => order.Amount) && Train(missing),
            "quest_sc_trade" => Buy(),
            "quest_sc_help" => Help(),
            "quest_sc_fellowship" => Join(),
            "quest_sc_tournament" => Joust(),
            _ => goal.PaidResource is not null && Can(() => QuestChests.Pay(city, QuestChests.IdOf(quest, index), missing)),
        };
    }

    /// <summary>
    /// Builds what the quest's text asks for, such as "Upgrade to level 3: Residence" or "Finish any construction".
    /// </summary>
    private bool Build(Goal goal)
    {
        // "Upgrade to level 3: Residence" splits into the task and the building's name, while
        // "Finish any construction" stays in one piece and names no building.
        var words = goal.Text(city).Split(": ");
        if (words.Length == 1)
            return Place("Culture1");
        // The name must match a blueprint of the city's people exactly, otherwise First throws.
        // Apart from streets, only the design key is used from here on, so it does not matter
        // which level is found.
        var wanted = Blueprints.All.First(each => each.People == city.People && each.Design.Name == words[1]);
        // A street is asked for by name, so one existing Trail is paved with it in place. Without
        // a Trail the goal has to wait.
        if (wanted.Role == Role.Street)
            return city.Buildings.Find(each => each.Blueprint.Design.Key == "Trail") is { } trail
            && Can(() => Construction.Pave(city, wanted.Id, trail.X, trail.Y));
        // The level is the last word of the task, 3 in "Upgrade to level 3". Any other task counts
        // as level 1.
        var level = words[0].StartsWith("Upgrade") ? int.Parse(words[0].Split(' ')[^1]) : 1;
        // Raises the building closest below the level: for level 3 and buildings at 1, 2 and 3,
        // the one at 2. A new one is placed only if none is below the level and the city has fewer
        // than the goal's amount.
        return AllOf(wanted.Design.Key).Where(each => each.Blueprint.Level < level).MaxBy(each => each.Blueprint.Level)
            is { } best
            ? Raise(best)
            : AllOf(wanted.Design.Key).Count < goal.Amount && Place(wanted.Design.Key);
    }

    private bool Explore()
    {
        var open = city.Provinces.FindAll(province => !province.IsCleared);
        // Only one scout travels at a time, and none leaves while three provinces are still
        // uncleared.
        if (city.Scout is null && open.Count < 3 && Scouting.Frontier(city).ToList()
                .Exists(each => Can(() => Scouting.Start(city, each.Column, each.Row))))
            return true;
        // Provinces with the most solved encounters come first, so that begun ones are completed
        // before others. Each unsolved encounter is fought if the trials are won, or else paid for
        // with goods.
        return open.OrderByDescending(province => province.SolvedEncounters.Length).ToList()
            .Exists(province => Enumerable.Range(0, Province.Encounters).Except(province.SolvedEncounters).ToList()
                .Exists(encounter => Fight(province, encounter) || Can(() => UnlockEncounterService.UnlockEncounterByTrading(
                    turn, new RequestUnlockEncounterServiceUnlockEncounterByTrading(province.Column, province.Row, encounter)))));
    }

    /// <summary>Fights only if the troops win six trial battles in a row.</summary>
    private bool Fight(Province province, int encounter)
    {
        var enemies = Encounters.EnemiesOf(province, encounter);
        // Units that are strong against the most enemies come first, in full squads only: 17 units
        // with a squad size of 5 give 3 squads, and 2 stay at home.
        List<BattleSquad> army =
        [
            .. Units.Of(city.People).OrderByDescending(unit => enemies.Count(enemy => Units.IsStrongAgainst(unit, enemy.Unit)))
                .SelectMany(
                    unit =>
                        Enumerable.Repeat(
                            Recruits.SquadSizeOf(city, unit), city.Stock[unit.BaseName] / Recruits.SquadSizeOf(city, unit))
                    .Select(size => new BattleSquad(unit, size))).Take(Warfare.MaxSquads),
        ];
        // Any stops at the first lost trial, so a hopeless fight costs little time.
        if (army.Count == 0 || Enumerable.Range(0, 6).Any(_ => !Battle.Fight(army, enemies, chance).IsWon))
            return false;
        // Runs outside Can, so a refusal here is not turned into false but passes on to the
        // caller.
        BattlefieldService.InstantBattle(turn, new RequestBattlefieldServiceInstantBattle(
            province.Column, province.Row,
            encounter, army.ConvertAll(squad => new UnitSquadVO { unitTypeId = squad.Unit.Id, size = squad.Size })));
        return true;
    }

    /// <summary>
    /// Trains troops only while there is a province left to fight for.
    /// </summary>
    private bool Drill() => city.Provinces.Exists(each => !each.IsCleared) && Train(24);

    /// <summary>
    /// Uses the first barracks found, and only if it is connected and has a free slot. The quickest
    /// unit is chosen, and among equally quick ones the scarcest; the amount is cut to the largest
    /// order allowed.
    /// </summary>
    private bool Train(int amount) => city.Buildings.Find(each => each.Blueprint.Design.Key == "Barracks") is
    { Finished: { } finished, IsConnected: true, Activity: not Activity.UnderConstruction } site
        && Queues.Waiting(city, site).Count < finished.QueueSlots
        && finished.Products.MinBy(each => (each.Seconds, city.Stock[each.Resource])) is { } product
        && Can(() => Production.Start(city, site.Id, product.Option, Math.Min(amount, Queues.LargestOrder(city, site, product))));

    /// <summary>Buys the goods that the next technologies cost, or builds manufactories for them.</summary>
    private bool Provide() => Steps().SelectMany(each => city.Stock.MissingFor(each.Costs).Keys).Distinct()
        .Any(missing => Array.Find(Good.All, good => good.Id == missing) is { } good
            && (hasPlans ? Buy(missing) || Improve(good.Label, 2) : AllOf(good.Label).Count == 0 && Place(good.Label)));

    /// <summary>Raises the income of coins or supplies, whichever the city has less of, and then its culture.</summary>
    private bool Grow() => (city.Stock[Resources.Supplies] * 8 < city.Stock[Resources.Money]
            ? Improve("Workshop", 4 + Chapter) || Improve("Residential", 8 + 2 * Chapter)
            : Improve("Residential", 8 + 2 * Chapter) || Improve("Workshop", 4 + Chapter))
        || (Census.Of(city).CultureLevel < Census.CultureBonuses.Length - 1 && Adorn());

    /// <summary>
    /// Adds buildings up to the count, then raises the lowest one, so that levels stay even. Both
    /// ways must pass Spares.
    /// </summary>
    private bool Improve(string key, int count) =>
        (AllOf(key).Count < count && Spares(Blueprints.Get(city.People, key)) && Place(key))
        || (AllOf(key).MinBy(each => each.Blueprint.Level) is { Blueprint.Next: { } next } lowest && Spares(next)
            && Raise(lowest));

    /// <summary>
    /// Whether the city can afford the building while it saves for a technology. Workshops may be a level ahead, because they pay
    /// for themselves in half a day.
    /// </summary>
    private bool Spares(Blueprint blueprint) => !IsSaving || (blueprint.Role == Role.Workshop && blueprint.Level <= Chapter + 1)
        || blueprint.Costs.All(cost => 4 * cost.Value <= city.Stock[cost.Key]);

    /// <summary>Buys knowledge, but keeps half of what the next technology costs.</summary>
    private bool Study() =>
        !IsSaving && Steps().Find(each => Research.IsOpen(city, each)) is { } next
        && new[] { (1, Resources.Money), (2, Resources.Supplies) }
        .Any(each => Research.PriceOfPackage(city, each.Item1) <= city.Stock[each.Item2] - next.Costs[each.Item2] / 2
            && Can(() => Research.BuyKnowledge(city, each.Item1)));

    /// <summary>
    /// Takes the first offer that succeeds, from the wholesaler before other players. Without a
    /// good, any offer will do, which is enough for a trade quest.
    /// </summary>
    private bool Buy(string? good = null)
    {
        return TradeRules.TraderLevel(city) > 0
            && (Wholesaler.Describe(turn).npcTrades.Any(offer => IsWanted(offer) && Can(() => Wholesaler.Sell(turn, offer.id)))
                || TradeService.GetOtherPlayersTrades(turn, new RequestTradeServiceGetOtherPlayersTrades())
                    .Any(
                        offer =>
                            IsWanted(offer) && TradeService.AcceptPlayerTrade(
                                turn, new RequestTradeServiceAcceptPlayerTrade(offer.id))));

        bool IsWanted(TradeVO offer) => good is null || offer.offer.good_id == good;
    }

    private bool Help()
    {
        // The id 0 stands for nobody: no neighbourhood yet, or every other player still on
        // cooldown.
        var id = city.Has(GameParts.Neighbourhood)
            ? turn.Players.Ranked().Select(each => each.Id)
                .FirstOrDefault(id => id != turn.PlayerId && Helping.CooldownOf(turn, turn.PlayerId, id) == 0)
            : 0;
        return id != 0 && Helping.Offers(turn.For(id).City).FirstOrDefault() is { } building
            && Can(() => NeighbourlyHelpService.PerformHelp(
            turn, new RequestNeighbourlyHelpServicePerformHelp("time_limited_help", building.Id, id)));
    }

    /// <summary>
    /// Applies only to open fellowships with more than three members, and stops at the first
    /// application that is not refused.
    /// </summary>
    private bool Join() => city.Has(GameParts.Fellowships) && GuildService
        .GetGuildSuggestions(turn, new RequestGuildServiceGetGuildSuggestions(50)).Any(
            each => each is { member_acquisition_type: "open", member_count: > 3 }
            && Can(() => GuildService.SendApplication(turn, new RequestGuildServiceSendApplication(each.guild_info.id))));

    /// <summary>
    /// Finds buildings of every level, since the key belongs to the design. The list is new, so
    /// callers may sell or build while they go through it.
    /// </summary>
    private List<Building> AllOf(string key) => city.Buildings.FindAll(each => each.Blueprint.Design.Key == key);

    /// <summary>
    /// False during construction and at the last level. True may also mean that Prepare built
    /// culture or homes instead.
    /// </summary>
    private bool Raise(Building building) => building is { Activity: not Activity.UnderConstruction, Blueprint.Next: { } next }
        && Prepare(next, () => Can(() => Construction.Upgrade(city, building.Id)));

    private bool Place(string key)
    {
        var blueprint = Blueprints.Get(city.People, key);
        return Prepare(blueprint, () =>
        {
            // The search for ground waits until Prepare has checked the costs, builders, culture
            // and people.
            if (Ground.FindPlace(city, blueprint) is not var (x, y, way)
                || !Can(() => Construction.Place(city, blueprint.Id, x, y)))
                return false;
            // Streets follow once the building stands. A refused street is ignored, and the
            // building stays.
            way.ForEach(Pave);
            return true;
        });
    }

    /// <summary>Begins the building, or a building that provides culture or people if only these are missing.</summary>
    private bool Prepare(Blueprint blueprint, Func<bool> begin)
    {
        var census = Census.Of(city);
        if (!Mayor.IsKnown(city, blueprint) || city.Stock.MissingFor(blueprint.Costs).Count > 0
            || blueprint.Builders > census.FreeBuilders)
            return false;
        // An upgrade needs only the difference between the levels: 50 after 30 asks for 20 more,
        // which 15 free culture cannot cover. A new building without a previous level needs its
        // whole demand.
        if (blueprint.CultureDemand - (blueprint.Previous?.CultureDemand ?? 0) is > 0 and var culture
            && culture > census.FreeCulture)
            return Adorn();
        // Improve can lead back here through Place or Raise, so homes must not lack people
        // themselves.
        if (blueprint.PopulationDemand - (blueprint.Previous?.PopulationDemand ?? 0) is > 0 and var people
            && people > census.FreePopulation)
            return Improve("Residential", 8 + 2 * Chapter);
        return begin();
    }

    /// <summary>
    /// Drops the result of Can, so a cell where no Trail can be placed is skipped.
    /// </summary>
    private void Pave(Cell cell) => Can(() => Construction.Place(city, Blueprints.Get(city.People, "Trail").Id, cell.X, cell.Y));
}
