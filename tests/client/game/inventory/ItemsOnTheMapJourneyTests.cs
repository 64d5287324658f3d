/*
 * Plays two journeys on the world map in a running client: shortening a scouting trip and healing
 * troops after a battle. Both start with EnterMap, which returns once the province at (0, -1) is
 * loaded. They then execute the game's commands and let the client run until its models show the
 * result, since the effects arrive with time rather than on return.
 */
using Tessary.Client.Engine.Cameras;
using Tessary.Client.Game.Army;
using Tessary.Client.Game.Army.Battles;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Inventory.InstantItems;
using Tessary.Client.Game.WorldMap;
using Tessary.Client.Game.WorldMap.Encounters;
using Tessary.Client.Game.WorldMap.Provinces;
using Tessary.Client.Game.WorldMap.Scouting;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

/// <summary>Items that help scouts and troops.</summary>
public sealed class ItemsOnTheMapJourneyTests : IDisposable
{
    private readonly Mayor mayor = new(StartingWorld.Advanced);

    private IInventoryDataProvider Inventory => mayor.Get<IInventoryDataProvider>();

    /// <summary>
    /// The problems are fetched while the client still exists, and the assertion comes last so that
    /// a failure does not leave the mayor undisposed.
    /// </summary>
    public void Dispose()
    {
        var problems = mayor.Client.Problems;
        mayor.Dispose();
        Assert.True(problems.Count == 0, string.Join('\n', problems));
    }

    [Fact]
    public void Scouts_arrive_earlier()
    {
        EnterMap();
        var scouting = mayor.Get<IWorldMapScoutingModelGetters>();
        mayor.Get<WorldMapStartScoutingCommand>().Execute(scouting.ScoutableProvinceList[0]);
        mayor.Client.RunUntil(() => scouting.IsScouting);
        // Has to be read before the item is used, as the expected time is measured from it.
        var before = scouting.ScoutData!.RemainingTime.GetRemainingWholeSeconds();
        var item = Inventory.GetTimeReductionItems().MinBy(item => item.Seconds)!;
        mayor.Get<OpenTimeReductionWindowForScoutingCommand>().Execute(scouting.ScoutData);
        mayor.Client.Host.RunFor(2);
        Photograph("scouting");

        mayor.Get<UseTimeReductionItemForScoutingCommand>().Execute(scouting.ScoutData, item);
        // The target stops at zero: with 300 seconds left and an item of 900 it is 0, not -600.
        // Should ScoutData become null, the comparison is false and the wait goes on.
        mayor.Client.RunUntil(
            () => scouting.ScoutData?.RemainingTime.GetRemainingWholeSeconds() <= Math.Max(0, before - item.Seconds));
    }

    [Fact]
    public void Fallen_troops_get_up_again()
    {
        EnterMap();
        var encounters = mayor.Get<IEncountersModelDataProvider>();
        // Taps the screen point under the cell at (0, -1), the province EnterMap waited for, which
        // brings up its encounters.
        mayor.Client.Host.Tap(mayor.Get<IWorldMapCameraController>().GetCamera()!
            .WorldToScreen(HexGridUtils.GetCellCoordinatesAt(new(0, -1))));
        mayor.Client.RunUntil(() => encounters.ProvinceEncounters.Count > 0);
        // The battle below sends five units, so a squad with at least that many is needed; First
        // throws if there is none.
        var unit = mayor.Get<IArmyModelDataProvider>().GetSquadIterator().First(squad => squad.UnitsNum >= 5).UnitConfig;
        mayor.Get<InstantProvinceBattleCommand>()
            .Execute(encounters.ProvinceEncounters.First(each => !each.IsSolved), [new Squad(unit, 5)]);
        var results = mayor.Get<IBattleResultModelDataProvider>();
        mayor.Client.RunUntil(() => results.GetBattleResult() is not null);
        var squad = results.GetBattleResult()!.BattleResult.PlayerUnitsSquads[0];
        // Without losses there would be nothing to heal, and the wait for a full squad further
        // down would pass at once.
        Assert.True(squad.UnitsNum < squad.SquadSize);
        mayor.Get<OpenUnitInstantHealingWindowCommand>().Execute(squad);
        mayor.Client.Host.RunFor(2);
        Photograph("healing");

        var item = Inventory.GetSortedUnitHealingItems()[0];
        mayor.Get<UseInitHealingInstantItemCommand>().Execute(squad.UnitId, item.Id);
        mayor.Client.RunUntil(() => squad.UnitsNum == squad.SquadSize);
        mayor.Client.Host.RunFor(2);
        // The healing window has to close by itself once the squad is full; the test never closes
        // it.
        Assert.DoesNotContain(mayor.Client.Stage.Scenes.FindAll<UnitInstantHealingItemMediator>(), window => !window.IsDestroyed);
    }

    private void EnterMap()
    {
        mayor.Player.Click("WorldMap");
        mayor.Client.RunUntil(GameStateId.WorldMap);
        // Reaching the map state is not enough: the province data can still be missing, and the
        // tests rely on this cell.
        mayor.Client.RunUntil(() => mayor.Get<IWorldMapDataProvider>().GetProvinceAt(new(0, -1)) is GoodProvince);
        mayor.Client.Host.RunFor(1);
    }

    /// <summary>
    /// Does nothing unless TESSARY_PICTURES names a folder, which is created if missing.
    /// </summary>
    private void Photograph(string name)
    {
        if (Environment.GetEnvironmentVariable("TESSARY_PICTURES") is { } folder)
            mayor.Client.Host.SavePicture(Path.Combine(Directory.CreateDirectory(folder).FullName, $"inventory-{name}.png"));
    }
}
