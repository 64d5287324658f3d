/*
 * Prepares spire states for tests: one method changes the world through a turn, the others feed a
 * client or build the data a view shows. Climb sends the client the messages and models of a small
 * map in place of a server. Talk pushes a diplomacy reply through the messenger and then hands
 * back the encounter that Guard builds, and Offers takes its cost options from that same
 * encounter. The samples share nothing but the map id and the point id 1, which have to match
 * wherever they are repeated.
 */
using Tessary.Api;
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Libraries.Messaging;
using Tessary.Client.Game.Army;
using Tessary.Client.Game.Spire;
using Tessary.Client.Game.Spire.Map;
using Tessary.Client.Game.Spire.Negotiation;
using Tessary.Client.Game.WorldMap.Encounters;
using Tessary.Client.Tests.Content;
using Tessary.World.Features;
using Tessary.World.Game;

namespace Tessary.Client.Tests.Game;

internal static class SpireSamples
{
    /// <summary>
    /// Ties the event's subType to the level, its points and the spire data; a different value in
    /// one of them would break the link.
    /// </summary>
    private const string Map = "spire_sample";

    /// <summary>In the world: the next wave waits at the end of the first level.</summary>
    public static void WinFirstWave(Turn turn)
    {
        (turn.City.Climb!.Level, turn.City.Climb.Point, turn.City.Climb.Won) = (1, 19, 15);
        var unit = Units.Of(turn.City.People)[0];
        // The stock has to cover Warfare.MaxSquads full squads of this one unit, since the same
        // squad is repeated that often below.
        turn.City.Stock.Add(unit.BaseName, 5000);
        var squad = new UnitSquadVO { unitTypeId = unit.Id, size = Recruits.SquadSizeOf(turn.City, unit) };
        // The fight begins at point 19, where the climb was placed above. The assertion stops the
        // calling test here if the fight is lost, instead of letting it go on from a wrong state.
        Assert.True(Warfare.IsWon(SpireFightRules.Begin(turn, 19, [.. Enumerable.Repeat(squad, Warfare.MaxSquads)])));
    }

    /// <summary>A small spire of gates only: the guards look as the server has them.</summary>
    [Sample]
    public static void Climb(TestClient client)
    {
        if (client.State == GameStateId.City)
            return;

        // Who hears of a spire asks for more, and an idle client has no server.
        ((MessageBackendSubscriber)client.Get<IQuorMessenger>())
            .SubscribeBackend(static (_, _, _) => { }, ConnectionProviderType.HTTP);
        // Published only after the empty backend subscriber is in place, because the event itself
        // sets off further requests.
        client.Get<MessageBroker>().PubAsOwnType(new ResponseSeasonalEventsServiceGetEvents
        {
            ResponseData = [new SeasonalEventVO { eventId = 7, type = "spireEvent", subType = Map, state = "running",
                remainingTime = 5000 }],
        });
        var spire = client.Get<ISpireManipulator>();
        spire.AddMapLevels([new SpireMapLevelVO { id = Map, level = 1, mapId = Map, name = "First" }]);
        // Gates 1 to 3 form a chain, each connected to the next id, and run diagonally from (300,
        // 500) to (900, 1500).
        for (var id = 1; id <= 3; id++)
        {
            spire.AddMapPoint(new SpireMapPointVO
            {
                id = id,
                mapId = Map,
                type = "gate",
                size = "small",
                connections = [id + 1],
                x = 300 * id,
                y = 500 * id,
                isFirst = id == 1,
                isLast = id == 3,
            });
        }

        // Comes last, when the level and the points it refers to by map id are already known. The
        // empty list means that no point carries progress of its own.
        spire.SetSpireData(new SpireVO { mapId = Map, level = 1, points = [] });
    }

    [Sample]
    public static ISpireEncounter Guard(TestClient client) => new SpireEncounter(
        new SpireEncounterVO
        {
            pointId = 1,
            squadSize = 10,
            basicCosts = 50,
            mysteryChestDropChance = 20,
            orbs = 3,
            enemyWaves = [],
            costOptions = new CityResourceVO { resources = new() { ["marble"] = 50, ["steel"] = 50, ["planks"] = 50 } },
        },
        new UnitSquadVOConverter(client.Get<IUnitConfigDataProvider>()));

    /// <summary>
    /// The reply has to reach the client before the encounter is returned, and its pointId 1 is the
    /// one Guard uses, so the talk belongs to that guard. It stands at turn 1 of 3, with five slots
    /// and no history yet.
    /// </summary>
    [Sample("Diplomacy")]
    public static ISpireEncounter Talk(TestClient client)
    {
        ((BackendMessageReceiver)client.Get<IQuorMessenger>()).ReceiveBackendMessage(new ResponseSpireDiplomacyServiceGetData
        {
            ResponseData = new SpireDiplomacyVO
            {
                pointId = 1,
                turn = 1,
                totalTurns = 3,
                state = "in_progress",
                costsExtraTurn = 25,
                slots = [.. Enumerable.Range(0, 5).Select(slot => new SpireDiplomacySlotVO { slot = slot, history = [] })],
            },
        });
        return Guard(client);
    }

    [Sample]
    public static SpireEncounterRewardsOverviewData Chest(TestClient client) => new(
        [], null, "One of these waits in the chest:");

    /// <summary>
    /// The options come from the costOptions in Guard, 50 each of marble, steel and planks, so
    /// changing them there changes this tooltip too.
    /// </summary>
    [Sample]
    public static DiplomacyOptionsTooltip.Parameter Offers(TestClient client) =>
        new(0, Guard(client).DiplomacyCostOptions, HasJoker: true);
}
