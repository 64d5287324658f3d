using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Social.Chat;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Tutorial;
using Tessary.Client.Game.Tutorial.Hud;
using Tessary.World.Features;

namespace Tessary.Client.Tests.Game;

public sealed class TutorialJourneyTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_new_player_of_either_people_follows_it_to_its_end_and_keeps_the_city(bool isHuman)
    {
        using var pupil = new Pupil(isHuman);
        Assert.True(pupil.IsLearning);
        pupil.Learn();

        Assert.Equal([], pupil.Client.Problems);
        var city = pupil.DescribeCity();
        pupil.Client.World.Visit(
            pupil.Client.Get<IOwnPlayerModelDataProvider>().Id,
            turn => Membership.Enter(turn, turn.Player, turn.Players.FindFellowship(3)!));
        pupil.Client.RunUntil(() => pupil.Client.Get<IChatModelDataProvider>().IsConnected);
        pupil.Client.Restart();
        pupil.Player.Reach(GameStateId.City);
        Assert.False(pupil.IsLearning);
        Assert.Equal(city, pupil.DescribeCity());
    }

    [Fact]
    public void The_light_on_a_building_leaves_out_the_smoke_above_it()
    {
        using var pupil = new Pupil();
        var client = pupil.Client;
        var hall = client.Get<ICityModelDataProvider>().GetMainHall()!;
        var picture = client.Find<CityMapView>().GetView(hall)!.Sprites[0];
        var light = client.Container.Create<TutorialHelpers>(client.Find<TutorialHUDMediator>()).GetScreenRectForCityEntity(hall);
        var camera = client.Get<ICityMapCameraController>().GetCamera()!;
        var roof = camera.WorldToScreen(picture.Node.Position + new Vector2(0, picture.Sprite!.Bounds.YMax)).Y;
        Assert.Equal(roof, light.YMax, 1f);
        Assert.True(camera.WorldToScreen(picture.Bounds.Max).Y > roof + 10, "The hall has no smoke.");
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Clicks_keys_and_sizes_that_nobody_asked_for_derail_nothing(int seed)
    {
        using var pupil = new Pupil(isHuman: seed % 2 == 0) { Mischief = new Random(seed) };
        pupil.Learn();

        Assert.Equal([], pupil.Client.Problems);
        Assert.False(pupil.Client.Get<IQuestModelDataProvider>().HasTutorialQuest());
    }

    [Theory]
    [InlineData(GameStateId.TechTree, false, true)]
    [InlineData(GameStateId.TechTree, true, false)]
    [InlineData(GameStateId.WorldMap, true, true)]
    public void A_restart_or_a_new_login_in_the_middle_begins_it_anew(GameStateId screen, bool isRestart, bool isHuman)
    {
        using var pupil = new Pupil(isHuman);
        pupil.Client.RunUntil(() =>
        {
            pupil.Act();
            return pupil.Client.State == screen;
        });
        if (isRestart)
            pupil.Client.Restart();
        else
            pupil.Client.Get<RelogCommand>().Execute();
        pupil.Client.RunUntil(() => !pupil.IsLearning);
        pupil.Client.RunUntil(() => pupil.IsLearning);
        pupil.Player.Reach(GameStateId.City);

        Assert.Empty(pupil.Client.Get<ICityModelDataProvider>().GetEntitiesOfType(CityEntityType.RESIDENTIAL));
    }

    [Fact]
    public void The_only_place_for_the_hut_is_no_limit_after_a_new_login_into_a_finished_city()
    {
        using var pupil = new Pupil();
        var client = pupil.Client;
        client.RunUntil(() =>
        {
            if (client.Stage.Scenes.FindAll<PointingHand>().Any())
                return true;
            pupil.Act();
            return false;
        });
        var hut = client.Get<ICityActionStateDataProvider>().SelectedEntity!;
        Drag(hut);
        Assert.True(hut.IsInHand);

        client.World.Visit(
            client.Get<IOwnPlayerModelDataProvider>().Id,
            turn => TutorialService.Complete(turn, new RequestTutorialServiceComplete()));
        client.Get<RelogCommand>().Execute();
        client.RunUntil(() => !pupil.IsLearning);
        pupil.Player.Reach(GameStateId.City);
        pupil.Player.Click("moveButton");
        var house = client.Get<ICityModelDataProvider>().GetEntitiesOfType(CityEntityType.RESIDENTIAL)[0];
        Drag(house);
        Assert.False(house.IsInHand);

        void Drag(ICityEntity building)
        {
            var free = new GridPosition(25, 9);
            client.Host.RunFor(1);
            client.Host.Drag(At(building.Position), At(free), 20);
            Assert.Equal(free, building.Position);
        }

        Vector2 At(GridPosition cell) => client.Get<ICityMapCameraController>().GetCamera()!
            .WorldToScreen(CityGridProjectionHelper.GetCenterPositionForCell(cell));
    }

    [Fact]
    public void A_step_that_never_becomes_possible_hands_the_player_the_finished_city()
    {
        using var pupil = new Pupil();
        pupil.GetStuck();
        pupil.Client.RunUntil(() => !pupil.IsLearning);

        Assert.Single(pupil.Client.Get<ICityModelDataProvider>().GetEntitiesOfType(CityEntityType.RESIDENTIAL));
        Assert.Contains(pupil.Client.Problems, problem => problem.Contains("TutorialBrokenOff"));
        pupil.Player.Click("moveButton");
    }

    [Fact]
    public void A_lost_answer_to_its_end_can_be_asked_for_again()
    {
        using var pupil = new Pupil();
        pupil.Player.Faults.DropReply("TutorialService.complete");
        pupil.GetStuck();
        pupil.Player.See(DialogConstants.RetryErrorPopup);
        pupil.Player.Click("buttonComponent");
        pupil.Client.RunUntil(() => !pupil.IsLearning);

        Assert.Single(pupil.Client.Get<ICityModelDataProvider>().GetEntitiesOfType(CityEntityType.RESIDENTIAL));
    }

    [Fact]
    public void A_refused_end_is_reported_again_after_a_new_login()
    {
        using var pupil = new Pupil();
        pupil.Player.Faults.Refuse(
            "TutorialService.complete", new SoftGameExceptionVO { code = 1, title = "Not now", message = "Try again later." });
        pupil.GetStuck();
        pupil.Player.See(DialogConstants.GenericErrorPopup);
        pupil.Client.Host.RunFor(2);
        Assert.True(pupil.Player.Reads("Try again later."));
        pupil.Player.Click("buttonComponent");
        pupil.Client.RunUntil(() => !pupil.IsLearning);
        pupil.Player.Reach(GameStateId.City);

        Assert.Single(pupil.Client.Get<ICityModelDataProvider>().GetEntitiesOfType(CityEntityType.RESIDENTIAL));
        Assert.False(pupil.Client.Get<ITutorialModelDataProvider>().HasRecentlyFinishedTutorial);
    }
}
