using Tessary.World.Features;

namespace Tessary.World.Tests.Playthrough;

internal sealed partial class Mayor
{
    private async Task PursueAsync(QuestSuccessConditionVO condition)
    {
        var missing = condition.maxProgress - condition.currentProgress;
        switch (condition.iconType)
        {
            case "quest_sc_build" or "quest_sc_upgrade":
                Build(condition);
                break;
            case "quest_sc_army":
                Queue(Role.Barracks, _ => true, missing);
                break;
            case "quest_sc_spell":
                Queue(Role.Academy, _ => true, 1);
                break;
            case "quest_sc_trade":
                await MeetAsync(TradeAsync);
                break;
            case "quest_sc_help" when city.Has(GameParts.Neighbourhood):
                await MeetAsync(() => HelpAsync(missing));
                break;
            case "quest_sc_fellowship" when city.Has(GameParts.Fellowships):
                await MeetAsync(JoinAsync);
                break;
            case "quest_sc_tournament":
                await MeetAsync(JoustAsync);
                break;
            case "quest_sc_spire":
                await MeetAsync(ClimbAsync);
                break;
            case "quest_sc_craft" when Crafting.IsOpen(city):
                Craft();
                break;
        }
    }

    /// <summary>
    /// Does something that cannot be tried on the copy of the city. Sends the collected requests first, and copies the city anew
    /// afterwards.
    /// </summary>
    private async Task MeetAsync(Func<Task> act)
    {
        await CarryOutAsync();
        await act();
        Look();
    }

    /// <summary>Builds what the quest's text asks for, such as "Upgrade to level 3: Residence".</summary>
    private void Build(QuestSuccessConditionVO condition)
    {
        var (what, name) = (condition.description.Split(": ")[0], condition.description.Split(": ")[1]);
        var wanted = Blueprints.All.First(each => each.People == city.People && each.Design.Name == name);
        var level = what.StartsWith("Upgrade") ? int.Parse(what.Split(' ')[^1]) : 1;
        for (var i = AllOf(wanted.Design.Key).Count(each => each.Blueprint.Level >= level); i < condition.maxProgress; i++)
        {
            if (wanted.Role != Role.Street)
                Raise(wanted.Design.Key, level);
            else if (city.Buildings.Find(each => each.Blueprint.Design.Key == "Trail") is { } trail)
                Repave(trail, wanted);
        }
    }

    private async Task TradeAsync()
    {
        List<NPCTradeVO> offers = [];
        world.Visit(
            client.Guest.playerId,
            turn => offers = TradeRules.TraderLevel(turn.City) > 0 ? Wholesaler.Describe(turn).npcTrades : []);
        if (offers.Find(offer => offer.money <= city.Stock[Resources.Money] && offer.supplies <= city.Stock[Resources.Supplies]
                && (offer.need is null || offer.need.value <= city.Stock[offer.need.good_id])) is { } offer)
            await client.DoAsync(new RequestTradeServiceAcceptNpcOffer(offer.id));
    }

    private async Task HelpAsync(int times)
    {
        List<int> neighbours = [];
        world.Visit(client.Guest.playerId, turn => neighbours =
        [
            .. turn.Players.Ranked().Select(each => each.Id)
                .Where(id => id != turn.PlayerId && Helping.CooldownOf(turn, turn.PlayerId, id) == 0).Take(times),
        ]);
        foreach (var id in neighbours)
        {
            var offer = (await client.AskAsync(new RequestOtherPlayerServiceGetNeighbourlyHelpBuildings(id))).ResponseData;
            if (offer.buildings.FirstOrDefault() is { } building)
                await client.DoAsync(new RequestNeighbourlyHelpServicePerformHelp("time_limited_help", building.entityId, id));
        }
    }

    private async Task JoinAsync()
    {
        var open = (await client.AskAsync(new RequestGuildServiceGetGuildSuggestions(50))).ResponseData
            .First(each => each is { member_acquisition_type: "open", member_count: > 3 });
        await client.DoAsync(new RequestGuildServiceSendApplication(open.guild_info.id));
    }

    private async Task JoustAsync()
    {
        TournamentProvince? open = null;
        world.Visit(client.Guest.playerId, turn => open = Tournaments.Provinces(turn).Find(each =>
            !each.IsFinished && each.SecondsLeft(turn.City) == 0
            && turn.City.Stock.MissingFor(Tournaments.CostsOf(turn, each)).Count == 0));
        if (open is not null)
            await client.DoAsync(new RequestUnlockEncounterServiceUnlockEncounterByTrading(open.Column, open.Row, 0));
    }

    /// <summary>Wins the next negotiation in the spire. The world tells this test which goods are wanted.</summary>
    private async Task ClimbAsync()
    {
        SpireClimb? climb = null;
        void Look() => world.Visit(client.Guest.playerId, turn => climb = Climbing.Open(turn) is null ? null : turn.City.Climb);

        Look();
        if (climb is null || climb.IsAtGate)
            return;
        await client.DoAsync(new RequestSpireDiplomacyServiceGetData(climb.Point));
        Look();
        var (wanted, costs) = (climb!.Talk!.Wanted, SpireTower.GoodsOf(city, SpireTower.NumberOf(climb.Level, climb.Point)));
        if (!wanted.CountBy(good => good).All(good => city.Stock[good.Key] >= good.Value * costs[good.Key]))
            return;
        List<SpireDiplomacyChosenOptionVO> offers =
            [.. wanted.Select((good, spirit) => new SpireDiplomacyChosenOptionVO { slot = spirit, goodId = good })];
        await client.DoAsync(
            new RequestSpireDiplomacyServiceSubmit(climb.Point, offers, 1), new RequestSpireServiceOpenChest(climb.Point));
    }

    private void Craft()
    {
        Order(new RequestCraftServiceCollectCraftedItems(), () => Crafting.Collect(city));
        var recipe = city.Workbench.Offer.Except(city.Workbench.Collected).Select(Recipe.Get)
            .Where(recipe => recipe.Costs.Keys.All(Resources.Ids.Contains)).MinBy(recipe => recipe.Costs[Resources.Fragments]);
        if (recipe is null || Order(
            new RequestCraftServiceStartCrafting(recipe.Id), () => Crafting.Start(city, recipe.Id, withDiamonds: false)))
            return;
        if (Spells.All.FirstOrDefault(spell => city.Stock[spell.Id] > 0) is { } spell && Crafting.AcademyLevel(city) > 0)
            orders.Add(new RequestDisenchantServiceDisenchantSpells(spell.Id, 1));
        else
            Queue(Role.Academy, _ => true, 1);
    }
}
