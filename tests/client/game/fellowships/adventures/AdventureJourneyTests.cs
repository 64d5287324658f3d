using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Fellowships.Adventures;
using Tessary.Client.Game.Hud.Events;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Social.Rankings;
using Tessary.World;
using Tessary.World.Features;

namespace Tessary.Client.Tests.Game;

/// <summary>An adventure with a fellowship of the real world, played through its windows.</summary>
public sealed class AdventureJourneyTests : IDisposable
{
    private readonly Mayor mayor = new(StartingWorld.Advanced);

    private TestClient Client => mayor.Client;

    private Core.Accounts.Player Player => mayor.Player;

    private IFellowshipAdventureDataProvider Adventure => mayor.Get<IFellowshipAdventureDataProvider>();

    public void Dispose() => mayor.Dispose();

    [Fact]
    public void The_intro_leads_to_the_map_where_the_player_pays_into_a_waypoints_chest()
    {
        Enter();
        Player.Photograph("adventure-map");
        Visit(turn => turn.City.Stock.Add(AdventurePlace.Satchels, 2));
        Press("green_1");
        Player.See(DialogConstants.FellowshipAdventureWaypoint);
        Player.Photograph("adventure-waypoint");
        Player.Click("listButton");
        Player.See(DialogConstants.WaypointRankingFellowshipAdventure);
        Player.Photograph("adventure-contributors");
        CloseAll();
        Press("green_1");
        Player.See(DialogConstants.FellowshipAdventureWaypoint);
        Player.Click("spendButton");
        Player.See(DialogConstants.ChestPayInPopup);
        Player.Photograph("adventure-pay-in");
        Player.Click("maxButton");
        Client.Host.RunFor(1);
        Player.Photograph("adventure-pay-in-max");
        Player.Click("confirmButton");
        Client.Host.RunFrames(2);
        Assert.True(Player.Shows("confirmButton") && !Player.Shows("premiumButton"), "The popup asks for diamonds while it closes.");
        CloseAll();
        Press("green_1");
        Player.See(DialogConstants.FellowshipAdventureWaypoint);
        Visit(turn => Adventures.StandOf(turn).IsStageDone = true);
        Visit(Adventures.Collect);
        Player.Until(() => Player.Window?.Dialog != DialogConstants.FellowshipAdventureWaypoint);
        Assert.Equal("", string.Join('\n', Client.Problems));
    }

    [Fact]
    public void The_chest_of_a_finished_stage_opens_for_all_who_helped()
    {
        Enter();
        Press("stage_finish");
        Player.See(DialogConstants.FellowshipAdventureReward);
        Player.Photograph("adventure-stage");
        Visit(turn =>
        {
            var stand = Adventures.StandOf(turn);
            foreach (var place in new[] { "green_1", "green_2", "green_3" }.Select(id => Adventures.Find(turn, id)))
            {
                foreach (var chest in stand.ChestsOf(place).ToList())
                    Adventures.Put(stand, place, chest, turn.PlayerId, chest.Amount - stand.In(chest));
            }
        });
        Player.Until(() => Adventure.State == FellowshipAdventureState.REWARD_COLLECTABLE);
        Client.Host.RunFor(1);
        Player.Photograph("adventure-stage-done");
        Player.Click("collectButton");
        Player.See(DialogConstants.ConfirmationPopup);
        Player.Photograph("adventure-stage-confirm");
        Player.Click("accept");
        Player.Until(() => Adventure.Difficulty == 2);
        Client.Host.RunFor(3);
        Player.Photograph("adventure-next-chest");
        CloseAll();
        Visit(turn => (Adventures.StandOf(turn).Stage, Adventures.StandOf(turn).IsStageDone) = (3, true));
        Visit(Adventures.Collect);
        Player.Until(() => Adventure.IsEndlessMode);
        Client.Host.RunFor(1);
        Player.Photograph("adventure-pit");
        Player.Click("backToCityButton");
        Player.See(DialogConstants.RewardScreen);
        Player.Photograph("adventure-stage-reward");
        Assert.Equal("", string.Join('\n', Client.Problems));
    }

    [Fact]
    public void The_board_pays_for_quests_and_the_banner_leads_to_the_ranking()
    {
        Enter();
        Player.Click("unfoldArrow");
        Client.Host.RunFor(1);
        Player.Photograph("adventure-ways");
        Player.Press(Key.Escape);
        Client.Host.RunFor(1);
        Assert.True(Client.State == GameStateId.FellowshipAdventure && Player.CanUse("unfoldArrow"));
        Player.Click("openRankingButton");
        Player.See(DialogConstants.CurrentFellowshipAdventureRanking);
        Player.Until(() => Client.Stage.Scenes.FindAll<FellowshipAdventureRankingRow>().Any());
        Player.Photograph("adventure-ranking");
        CloseAll();
        Visit(turn =>
        {
            foreach (var quest in turn.City.Quests.Where(quest => quest.Kind is AdventureQuests).Take(4))
                quest.Counts[0] = AdventureQuests.IsOverspilling(quest) ? 3 * quest.Goals[0].Amount + 1 : quest.Goals[0].Amount;
        });
        Player.Until(() => Adventure.GetFellowshipAdventureQuests().Exists(quest => quest.IsAccomplished));
        mayor.Get<OpenDialogCommand>().Execute(DialogConstants.FellowshipAdventureQuestBoard);
        Player.See(DialogConstants.FellowshipAdventureQuestBoard);
        Client.Host.RunFor(1);
        Player.Photograph("adventure-board");
        Player.Click("claimButton");
        Player.Until(() => mayor.Has(ResourceType.GetResourceTypeForString(AdventurePlace.Satchels)!) == 6);
        Client.Host.RunFor(1);
        Player.Photograph("adventure-board-claimed");
        CloseAll();
        Client.Host.RunFor(2);
        CloseAll();
        Player.Click("backToCityButton");
        Player.Reach(GameStateId.City);
        Client.Host.RunFor(1);
        Player.Photograph("adventure-city");
        Assert.Equal("", string.Join('\n', Client.Problems));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_waypoint_that_is_loaded_late_neither_opens_over_the_city_nor_blocks_it(bool isLoadedOnTheWay)
    {
        Enter();
        var answer = mayor.Faults.Hold("MultiplayerEventService.openWaypoint");
        Press("green_1");
        Player.Until(() => answer.Reached.IsCompleted);

        if (isLoadedOnTheWay)
            answer.Release();
        Player.Press(Key.Escape);
        Player.Reach(GameStateId.City);
        answer.Release();

        Client.Host.RunFor(1);
        Assert.False(mayor.Get<IDialogModelDataProvider>().HasOpenDialog(DialogConstants.FellowshipAdventureWaypoint));
        mayor.CloseGreetings();
        Player.Click("buildButton");
        Player.See(DialogConstants.Building);
    }

    [Fact]
    public void Whoever_leaves_the_fellowship_leaves_its_adventure()
    {
        Enter();
        Visit(turn => turn.Players.FindFellowship(turn.Player.Fellowship)!.Members[turn.PlayerId] = Fellowship.Mage);
        mayor.Get<RefreshOwnGuildCommand>().Execute();
        Player.Until(() => mayor.Get<IOwnGuildDataProvider>().GetOwnRole() == GuildRole.Mage);
        Press("green_1");
        Player.See(DialogConstants.FellowshipAdventureWaypoint);

        mayor.Get<LeaveGuildCommand>().Execute();

        Player.Reach(GameStateId.City);
        mayor.CloseGreetings();
        Assert.False(Adventure.IsActive());
        Assert.Empty(Client.Stage.Scenes.FindAll<FellowshipAdventureButtonMediator>());
        Assert.Equal("", string.Join('\n', Client.Problems));
    }

    private void CloseAll() => Player.Until(() =>
    {
        mayor.Get<CloseAllDialogsCommand>().Execute();
        return Player.Window is null;
    });

    private void Enter()
    {
        Visit(
            turn =>
                Membership.Enter(
                    turn, turn.Player, turn.Players.Fellowships.First(each => each.Members.Count > 4), Fellowship.Archmage));
        Player.Until(() =>
        {
            if (Player.Window is { FinishedAnimating: true } window
                && window.Dialog != DialogConstants.FellowshipAdventureEventIntro)
                mayor.Get<CloseDialogCommand>().Execute(window);
            return Player.Window is { FinishedAnimating: true } intro
                && intro.Dialog == DialogConstants.FellowshipAdventureEventIntro;
        });
        Player.Photograph("adventure-intro");
        Player.Click("openEventButton");
        Player.Reach(GameStateId.FellowshipAdventure);
        Client.Host.RunFor(2);
    }

    private void Visit(Action<Tessary.World.Game.Turn> act) =>
        Client.World.Visit(mayor.Get<IOwnPlayerModelDataProvider>().Id, act);

    private void Press(string waypoint) =>
        Client.Host.Click(Client.Stage.Scenes.FindAll<WaypointView>().First(marker => marker.WaypointId == waypoint));
}
