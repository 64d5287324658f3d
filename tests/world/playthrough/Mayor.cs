using Tessary.World.Features;

namespace Tessary.World.Tests.Playthrough;

/// <summary>
/// Plays a whole city by itself, without diamonds: follows the quests and the research, and builds what they ask for. Tries each
/// step on a copy of the city first, then sends the client's requests, none of which may be refused.
/// </summary>
internal sealed partial class Mayor(LocalWorld world, WireClient client)
{
    private readonly List<ServerRequest> orders = [];
    private City city = null!;
    private List<QuestVO> quests = [];

    /// <summary>The costs of the next technology or building that the city cannot pay yet. Growth must not use them up.</summary>
    private Dictionary<string, int> saved = [];

    /// <summary>The coins that may be spent on growth.</summary>
    private int purse;

    public int LastChapter => Research.ChapterOf(city);

    /// <summary>The title of the story's next quest, or null after the last one.</summary>
    public string? Quest => quests.Find(quest => quest.type == "story")?.title;

    /// <summary>Moves all buildings to straight streets, so that the city has room to grow.</summary>
    public async Task SettleAsync()
    {
        Look();
        foreach (var street in city.Buildings.FindAll(each => each.Blueprint.Role == Role.Street))
            Order(new RequestCityMapServiceRemoveBuilding(street.Id), () => Construction.Sell(city, street.Id));
        foreach (var building in city.Buildings.FindAll(each => each.Blueprint.Role != Role.TownHall))
        {
            var (x, y, way) = Ground.FindPlace(city, building.Blueprint, building)!.Value;
            Order(new RequestCityMapServiceMoveBuilding(building.Id, x, y), () => Construction.Move(city, building.Id, x, y));
            way.ForEach(Pave);
        }

        await CarryOutAsync();
    }

    /// <summary>Collects finished goods, takes the next steps, and starts productions that last until the next visit.</summary>
    public async Task VisitAsync(int secondsAway)
    {
        Look();
        var before = city.Stock[Resources.Money];
        orders.Add(new RequestCityProductionServicePickupProduction(
            [.. city.Buildings.Where(each => each.Blueprint.Products.Length > 0).Select(each => each.Id)]));
        if (city.Scout is { } scout && Timeline.HasCome(scout.Due, city.Now))
            orders.Add(new RequestWorldMapScoutServiceFinishScouting(scout.Column, scout.Row));
        do
        {
            orders.AddRange(quests.Where(quest => quest.state == "accomplished")
                .Select(quest => new RequestQuestServiceAdvanceQuest(quest.id)));
            await CarryOutAsync();
            Look();
        }
        while (quests.Exists(quest => quest.state == "accomplished"));

        purse += Math.Max(0, city.Stock[Resources.Money] - before) / 2;
        Learn();
        Explore();
        Expand();
        foreach (var condition in quests.FindAll(quest => quest.type == "story").SelectMany(quest => quest.successConditions))
        {
            if (condition.currentProgress < condition.maxProgress)
                await PursueAsync(condition);
        }

        Grow();
        Produce(secondsAway);
        Study();
        await CarryOutAsync();
    }

    private void Look() => world.Visit(client.Guest.playerId, turn =>
    {
        city = City.Read(turn.City.Write(), turn.Now);
        quests = QuestRecords.Of(turn);
    });

    private async Task CarryOutAsync()
    {
        if (orders.Count > 0)
            await client.DoAsync([.. orders]);
        orders.Clear();
    }

    /// <summary>Carries out the plan on the copy of the city. If that succeeds, collects the request for the world.</summary>
    private bool Order(ServerRequest request, Action plan)
    {
        if (!Can(plan))
            return false;
        orders.Add(request);
        return true;
    }

    private static bool Can(Action plan)
    {
        try
        {
            plan();
            return true;
        }
        catch (RefusalException)
        {
            return false;
        }
    }
}
