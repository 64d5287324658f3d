/*
 * Plays the server's part for the world map: the startup data, scouting a province, its
 * encounters, and unlocking an encounter by trade. Two fields carry state between requests. The
 * list of provinces to scout is created at startup and rewritten when scouting starts, and the
 * rewards are created with the province information and paid out when an encounter is unlocked.
 * The requests are therefore expected in that order. Prices and rewards are booked in the shared
 * FakeResourcesController.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Tutorial.Backend;

/// <summary>Answers requests about the world map in the tutorial. The map has one city and six provinces to scout.</summary>
public sealed class FakeWorldMapController : FakeBackendController
{
    /// <summary>
    /// The first price is both listed at startup and charged when scouting starts. The second is
    /// what the remaining provinces cost from then on.
    /// </summary>
    private const int FirstScoutingCosts = 100, NextScoutingCosts = 200, ScoutingSeconds = 4;
    /// <summary>
    /// The two prices are used for the costs shown in an encounter and for the deduction on
    /// unlocking, so a change here keeps both in step.
    /// </summary>
    private const int Encounters = 8, SuppliesPrice = 77, MarblePrice = 3;

    private static readonly string Marble = ResourceType.MARBLE.GetName();

    private List<ScoutProvinceVO> provincesToScout = [];
    /// <summary>
    /// Empty until province information has been requested. An unlock before that takes the price
    /// and grants nothing.
    /// </summary>
    private List<RewardVO> rewards = [];

    public FakeWorldMapController(IOwnPlayerModelDataProvider ownPlayer, FakeResourcesController resources)
        : base(ownPlayer, resources)
    {
        MapRequestHandler<RequestWorldMapServiceFetchInitialWorldMapData, ResponseWorldMapServiceFetchInitialWorldMapData>(
            RequestWorldMapStartup);
        MapRequestHandler<RequestWorldMapScoutServiceStartScouting, ResponseWorldMapScoutServiceStartScouting>(
            RequestStartScouting);
        MapRequestHandler<RequestWorldMapScoutServiceFinishScouting, ResponseWorldMapScoutServiceFinishScouting>(
            RequestFinishScouting);
        MapRequestHandler<RequestWorldMapServiceGetProvinceInformation, ResponseWorldMapServiceGetProvinceInformation>(
            RequestGetProvinceInformation);
        MapRequestHandler<
            RequestUnlockEncounterServiceUnlockEncounterByTrading, ResponseUnlockEncounterServiceUnlockEncounterByTrading>(
                RequestUnlockEncounter);
    }

    /// <summary>
    /// The defaults describe a province that can be scouted at the first price. Callers override
    /// the costs or the state where a province differs.
    /// </summary>
    private static ScoutProvinceVO ToScout(int r, int q, int costs = FirstScoutingCosts, string state = "UNLOCKED") =>
        new() { costs = costs, location = new ProvinceLocationVO { r = r, q = q }, state = state };

    private static GoldMineProvinceVO CreateGoldMineProvince(int r, int q) =>
        new() { r = r, q = q, rewards = new CityResourceVO { resources = new() { [ResourceType.MONEY.GetName()] = 41 } } };

    /// <summary>
    /// Each call builds new objects, so the encounters of a province are equal in content but do
    /// not share their costs or enemy waves.
    /// </summary>
    private static EncounterVO CreateFakeEncounter() => new()
    {
        costs = new CityResourceVO
        {
            resources = new() { [ResourceType.SUPPLIES.GetName()] = SuppliesPrice, [Marble] = MarblePrice },
        },
        enemyWaves = [new BattleEnemyWaveVO { squadSize = 3, army = [new UnitSquadVO { unitTypeId = "mob_tghm_1", size = 2 }] }],
    };

    private static RewardVO CreateReward(string type, string name) => new() { type = type, subType = name, amount = 1 };

    private ResponseWorldMapServiceFetchInitialWorldMapData RequestWorldMapStartup(
        RequestWorldMapServiceFetchInitialWorldMapData request)
    {
        // The six provinces around the centre at (0, 0). Building the list anew on each startup
        // request forgets earlier scouting.
        provincesToScout = [ToScout(-1, -1), ToScout(-1, 0), ToScout(1, -1), ToScout(1, 0), ToScout(0, -1), ToScout(0, 1)];
        var home = new PlayerProvinceVO
        {
            player_id = OwnPlayer.Id,
            name = OwnPlayer.Username,
            race = OwnPlayer.Race?.GetRaceId(),
            technology_section = 1,
            known = true,
        };
        return new ResponseWorldMapServiceFetchInitialWorldMapData
        {
            ResponseData = new WorldMapStartUpVO
            {
                world_map_area_height = 3,
                world_map_area_length = 3,
                locations_to_scout = provincesToScout,
                player_world_map_area_vo = new WorldMapAreaVO { id = "0,0", provinces = [home] },
            },
        };
    }

    private ResponseWorldMapScoutServiceStartScouting RequestStartScouting(RequestWorldMapScoutServiceStartScouting request)
    {
        // Drops the chosen province, raises the price of the others and adds one that is still
        // locked. Scouting (0, -1), for example, leaves five provinces at 200 and adds (0, -2) at
        // 100, so six are listed again. Coordinates that are not in the list remove nothing, and
        // the result grows to seven.
        provincesToScout =
        [
            .. provincesToScout.Where(province => (province.location.r, province.location.q) != (request.r, request.q))
                .Select(province => ToScout(province.location.r, province.location.q, NextScoutingCosts, province.state)),
            ToScout(0, -2, state: "LOCKED_COMPLETE_BORDERING_PROVINCES"),
        ];
        // The amount is the constant for the first scouting, whichever province was chosen and
        // whatever its entry in the list says.
        Resources.SubstractResource(ResourceType.MONEY, FirstScoutingCosts);
        var scout = new ScoutVO
        {
            destination = new ProvinceLocationVO { r = request.r, q = request.q },
            instant_costs = 4,
            time_left = ScoutingSeconds,
            total_time = ScoutingSeconds,
        };
        return new ResponseWorldMapScoutServiceStartScouting
        {
            ResponseData = new StartScoutVO { locations_to_scout = provincesToScout, scout = scout },
        };
    }

    private ResponseWorldMapScoutServiceFinishScouting RequestFinishScouting(RequestWorldMapScoutServiceFinishScouting request)
    {
        // The province takes its coordinates from the request, while the area ids and the two gold
        // mines in the response are fixed. When another province is to be scouted in the tutorial,
        // these have to be changed with it.
        var province = new GoodProvinceVO
        {
            r = request.r,
            q = request.q,
            good_id = Marble,
            total_encounters_amount = Encounters,
            difficulty = 1,
        };
        return new ResponseWorldMapScoutServiceFinishScouting
        {
            ResponseData =
            [
                new WorldMapAreaVO { id = "0,-1", provinces = [province, CreateGoldMineProvince(1, -2)] },
                new WorldMapAreaVO { id = "-1,-1", provinces = [CreateGoldMineProvince(-1, -2)] },
            ],
        };
    }

    private ResponseWorldMapServiceGetProvinceInformation RequestGetProvinceInformation(
        RequestWorldMapServiceGetProvinceInformation request)
    {
        // The rewards are stored as well as sent, because the unlock request pays out this same
        // list. The type tells the client what kind of reward it is; for the payout, the subType
        // decides.
        rewards = [CreateReward("resource", "knowledge_points"), CreateReward("resource", "relic_marble"),
            CreateReward("ranking", "global")];
        return new ResponseWorldMapServiceGetProvinceInformation
        {
            ResponseData = new ProvinceEncountersVO
            {
                good_id = Marble,
                encounters = [.. Enumerable.Range(0, Encounters).Select(_ => CreateFakeEncounter())],
                encounterRewards = rewards,
                unitPremiumCosts = [new UnitPremiumCostVO { cost = 65, unitId = "" }],
            },
        };
    }

    private ResponseUnlockEncounterServiceUnlockEncounterByTrading RequestUnlockEncounter(
        RequestUnlockEncounterServiceUnlockEncounterByTrading request)
    {
        // The price is deducted without a check of the balance, and before the rewards are added.
        // The resource update sent after the response thus contains both.
        Resources.SubstractResource(ResourceType.SUPPLIES, SuppliesPrice);
        Resources.SubstractResource(ResourceType.MARBLE, MarblePrice);
        foreach (var reward in rewards)
        {
            // A reward whose subType names no resource type is skipped here, but it still appears
            // in the response for the client to show. For the others the amount is added, which is
            // 1 for each reward created above.
            if (ResourceType.GetResourceTypeForString(reward.subType) is { } type)
                Resources.AddResource(type, reward.amount);
        }

        return new ResponseUnlockEncounterServiceUnlockEncounterByTrading
        {
            ResponseData = new UnlockEncounterResultVO { r = request.r, q = request.q, encounterRewards = rewards },
        };
    }
}
