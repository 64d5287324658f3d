/*
 * Checks how the client keeps an army: which unit levels count as best, how squads grow, are
 * upgraded and vanish, and which sizes, times and damage follow from the unit data. Each test
 * calls Muster first, which registers the unit configs and then parses start-up data into the
 * client. The tests then push in server responses, effects or buildings and read the outcome
 * through models and data providers. Many expected numbers rest on the figures set in Muster, so a
 * change there shifts several tests.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Game.Army;
using Tessary.Client.Game.Army.Battles;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.WorldMap;
using Tessary.Client.Game.WorldMap.Encounters;

namespace Tessary.Client.Tests.Game;

public sealed class ArmyTests : EffectsFixture
{
    private IArmyModelGetters Army => Client.Get<IArmyModelGetters>();
    private IUnitConfigDataProvider Units => Client.Get<IUnitConfigDataProvider>();
    private string Squads => string.Join(", ", Army.SquadIterator.Select(squad => $"{squad.UnitsNum} {squad.UnitConfig.Id}"));

    [Fact]
    public void Start_up_finds_the_best_researched_level_of_each_own_unit_and_where_it_is_trained()
    {
        Muster();

        // Neither bow is listed as available, yet bow_1, the level held in a squad, is found and
        // not bow_2. The leaf is of another race and gives null.
        Assert.Equal(
            ["axe_3", "bow_1", null], new[] { "axe", "bow", "leaf" }.Select(name => Army.GetTopUnitConfigByBaseType(name)?.Id));
        Assert.Equal([new UnitOrigin("Barracks", "Barracks", IsBuilt: false, 0)], Units.GetOrigins());
        Assert.Equal(["axe_1", "bow_1"], Army.GetSquadsByOrigin("Barracks").Select(squad => squad.UnitConfig.Id));
        Assert.Same(NullUnitConfig.Instance, Units.GetPreviousUnitConfig(Units.GetUnitConfig("axe_1")));
    }

    [Fact]
    public void Squads_merge_by_base_name_keep_their_place_in_an_upgrade_and_go_at_zero()
    {
        Muster();
        List<int> changes = [];
        Client.Get<ArmySquadAddedSignal>().Listen(squad => changes.Add(squad.UnitsNum));
        Client.Get<ArmySquadSubtractSignal>().Listen(squad => changes.Add(squad.UnitsNum));

        // The squad holds axe_1, but axe_3 shares its base name, so the 5 join the 10 and the
        // squad keeps its level.
        Report("axe_3", 5);
        Assert.Equal("7 bow_1, 15 axe_1", Squads);
        Inner<ArmyModel>().UpgradeUnitConfig(Units.GetUnitConfig("bow_1"), Units.GetUnitConfig("bow_2"));
        Assert.Equal("7 bow_2, 15 axe_1", Squads);
        Assert.Equal("bow_2", Army.GetTopUnitConfigByBaseType("bow")!.Id);
        Report("axe_1", -15);
        Assert.Equal("7 bow_2", Squads);
        // The signals carry the change and not the new total, and the upgrade in between adds no
        // entry.
        Assert.Equal([5, -15], changes);

        void Report(string id, int size) =>
            Receive(new ResponseArmyServiceAddUnit { ResponseData = new() { unitTypeId = id, size = size } });
    }

    [Fact]
    public void A_unit_knows_its_damage_and_how_many_make_a_squad()
    {
        Muster();
        var axe = Units.GetUnitConfig("axe_1");
        var sizes = Client.Get<ISquadSizeDataProvider>();

        // Five units of damage 10 give 50, and a range of 0.25 spreads that from 37.5 to 62.5,
        // expected here as 38 and 62.
        Assert.Equal((38, 62, 75), (axe.GetMinDamage(5), axe.GetMaxDamage(5), axe.GetDamagePercentBy(40)));
        // A cluster size of 101 divided by a weight of 4 is 25.25, rounded up to 26. Fifty units
        // then make 50 / 26 = 1.92 squads, given as 1.9.
        Assert.Equal((26, 1.9), (sizes.GetRegularSquadMaxUnits(axe), sizes.CalculateNumberOfSquads(new Squad(axe, 50), null)));
    }

    [Fact]
    public void A_squad_that_was_taken_out_of_the_army_can_be_chosen_again()
    {
        Muster();
        var squad = new Squad(Units.GetUnitConfig("axe_1"), 20);
        var army = new ArmyDeployer(
            [squad], Client.Get<ISquadSizeDataProvider>(), Actor.Of<IEncounter>().As<IEncounter>());

        // Twenty units are fewer than the 26 that fill a squad, so one deployment uses them up and
        // no more axes can follow until it is removed.
        army.DeploySquad(squad);
        Assert.False(army.CanDeployUnit(squad.UnitConfig));
        army.RemoveDeployedSquad(squad);

        Assert.Equal(20, army.GetAvailableSquad(squad.UnitConfig).UnitsNum);
    }

    [Fact]
    public void Missing_units_are_bought_with_the_column_first()
    {
        Muster();
        // Interception has to start before the command runs, or the request would not be among the
        // batches.
        var batches = Intercept();

        Client.Get<BuyMissingUnitsCommand>()
            .Execute(Units.GetUnitConfig("axe_1"), new OffsetCoordinate(5, -2), new BaseRequestCallback());

        var sent = Assert.IsType<RequestArmyServiceBuyMissingUnitsForPremium>(batches.Single().Requests.Single());
        // The two numbers differ in size and sign, so swapped axes would fail: the first goes out
        // as r, the second as q.
        Assert.Equal(("axe_1", 5, -2), (sent.unitId, sent.r, sent.q));
    }

    [Fact]
    public void The_training_size_sums_barracks_effects_and_working_armories()
    {
        Muster();
        Inner<UnitsTrainingModel>().SetBarracksTrainingSize(40);
        var armory = Define("Armory", "armory", level: 2);
        Grant(DefineEffect("increase_barracks_training_size", 0.6));
        Grant(DefineEffect("training_size_per_armory_level", 0.8));
        var cutOff = new UnconnectedVO { paused_state = new IdleVO() };
        // The slot number doubles as the x position, which keeps the three armories apart. The one
        // with 100 slots is paused as unconnected and must add nothing.
        foreach (var (slots, state) in new[] { (5, null), (7, null), (100, cutOff) })
            Grant(DefineEffect("armory_training_slot_increase", slots, "value"), Build(armory, x: slots, state: state));
        Hold("supplies 95");
        var training = Client.Get<IUnitsTrainingModelDataProvider>();
        var axe = Units.GetUnitConfig("axe_1");

        // The two effects raise 40 to 46, and the connected armories add 5 + 7 to reach 58.
        Assert.Equal((46, 58), (training.BarracksPlusEffectsTrainingSize, training.FullTrainingSize));
        // At a weight of 4, 58 allows 14.5 axes, cut to 14. At 10 supplies each, the 95 in stock
        // pay for 9.
        Assert.Equal((14, 9), (training.FullTrainingSizeForUnit(axe), training.FullAffordableTrainingSize(axe)));
    }

    [Fact]
    public void Training_is_as_fast_as_the_barracks_that_stand_and_their_effects()
    {
        var barracks = Muster();
        var training = Client.Get<IUnitsTrainingModelDataProvider>();
        var axe = Units.GetUnitConfig("axe_1");
        // Twenty axes at 10 seconds take 200 even with no barracks standing. The bow is missing
        // from the products of the queue, so its time is 0.
        Assert.Equal(
            (200, 0), (training.UnitsTrainingTime(axe, 20), training.UnitsTrainingTime(Units.GetUnitConfig("bow_1"), 20)));

        Build(barracks);
        Assert.Equal(100, training.UnitsTrainingTime(axe, 20));

        Grant(DefineEffect("training_speed_increase", 1, with: effect => effect.targets = ["Barracks"]));
        Grant(DefineEffect("unit_production_pickup_boost", 0.25, with: effect => effect.targets = ["Barracks"]));
        // The effect brings the time from a half to a third of 200, and 66.7 is cut to 66.
        Assert.Equal(66, training.UnitsTrainingTime(axe, 20));
        // A boost of 0.25 turns 10 into 12.5, which is rounded up.
        Assert.Equal(13, Client.Get<IQueuePickupBonusDataProvider>().CalculateResultingPickup("Barracks", 10));
    }

    /// <summary>Gives the barracks, which are not built.</summary>
    private ICityEntityConfig Muster()
    {
        var barracks = Define("Barracks", "military", with: building =>
        {
            (building.name, building.productionTimeReduction) = ("Barracks", 1.25);
            building.production = new QueuedProductionVO { queueId = "troops", products = [Product("axe 1")] };
        });
        // The levels come out of order and axe_2 is absent, so a lookup cannot rely on the order
        // of registration. Cutting the last two characters of the id leaves the base name.
        foreach (var id in (string[])["axe_3", "axe_1", "bow_2", "bow_1", "leaf_1"])
        {
            Inner<UnitConfigModel>().AddUnitConfig(new UnitConfig(new BattleUnitTypeVO
            {
                unitTypeId = id,
                baseName = id[..^2],
                race = id == "leaf_1" ? "elves" : "humans",
                origin = "Barracks",
                unitWeight = 4,
                baseDamage = 10,
                damageRange = 0.25,
                trainingTime = 10,
                requirements = Record("supplies 10"),
            }));
        }

        // Parsing comes after the configs are registered because this data names units by id. Bows
        // are listed before axes, which is the order the squad texts expect.
        Client.Container.Create<ArmyStartupParser>().Parse(new StartupVO
        {
            army_details = new()
            {
                battleClusterSize = 101,
                availableUnitTypeIds = ["axe_1", "axe_3"],
                unitSquads = [new() { unitTypeId = "bow_1", size = 7 }, new() { unitTypeId = "axe_1", size = 10 }],
            },
        });
        return barracks;
    }
}
