/*
 * Plays two stories about troops with a whole client connected to a test world. Each test starts a
 * Mayor, changes the world or the army from outside the user interface, and runs the client until
 * the change has arrived. Because answers take time, the tests wait with Until or RunUntil before
 * they read a result that depends on the world.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Army;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;
using Tessary.World;
using Tessary.World.Features;

namespace Tessary.Client.Tests.Game;

public sealed class DrillJourneyTests
{
    [Fact]
    public void A_technology_improves_the_troops_there_are_and_those_to_come()
    {
        using var mayor = new Mayor(StartingWorld.HeadStart);
        InWorld(turn =>
        {
            turn.City.OpenGates.Add(3);
            turn.City.Researched.Add("academy_s");
            // The 10 put in stock here is the squad size expected after the research.
            turn.City.Stock.Add("hb_lm", 10);
        });
        mayor.Grant(ResourceType.PREMIUM, 50_000);
        mayor.Player.Click("techTreeButton");
        mayor.Player.Reach(GameStateId.TechTree);
        var tree = mayor.Get<ITechTreeModelDataProvider>();
        // The command is held back until the technology is being researched, since it finishes
        // research that is already under way.
        mayor.Player.Until(
            () => tree.GetTechnologyWithId("humans_armory_s") is { } next && tree.GetState(next) == TechState.RESEARCHING);

        mayor.Get<TechTreeInstantResearchAndPayTechnologyCommand>().Execute(tree.GetTechnologyWithId("humans_armory_s")!, null);
        mayor.Player.Until(() => Militia() is { UnitLevel: 2 });

        Assert.Equal(10, Squad()!.UnitsNum);
        Assert.Equal("", string.Join('\n', mayor.Client.Problems));
        // After a restart the level can only come from what the world has stored, not from what
        // the client remembered.
        mayor.Client.Restart();
        mayor.Client.RunUntil(GameStateId.City);
        Assert.Equal(2, Militia()!.UnitLevel);

        ISquad? Squad() => mayor.Get<IArmyModelDataProvider>().GetSquadIterator().FirstOrDefault();
        IUnitConfig? Militia() => Squad()?.UnitConfig;
        void InWorld(Action<World.Game.Turn> act) => mayor.Client.World.Visit(mayor.Get<IOwnPlayerModelDataProvider>().Id, act);
    }

    [Fact]
    public void Lost_troops_leave_the_open_list()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        mayor.CloseGreetings();
        mayor.Get<OpenDialogCommand>().Execute(
            DialogConstants.CityEntityBarrack, mayor.First(CityEntityType.BARRACK), DialogConstants.TabBarracksArmy);
        // The node is taken while the window is open and read again after the loss, so the list
        // has to refresh without being reopened.
        var troops = mayor.Client.Find<ArmyOverviewTabMediator>().Node;
        Assert.Contains("Militia", troops.Read());

        mayor.Provide(0);

        mayor.Player.Until(
            () => troops.Read() == "You have no troops yet. Train some, and collect them when they are ready.");
    }
}
