using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.Treasures;
using Tessary.Client.Game.City.Views.Blimps;
using Tessary.Client.Game.Quests;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

/// <summary>Finds what lies around the city, with the mouse and in a real world.</summary>
public sealed class TreasureHuntJourneyTests : IDisposable
{
    private readonly Mayor mayor = new(StartingWorld.Advanced);

    private TestClient Client => mayor.Client;

    private ITreasureHuntDataProvider Treasures => mayor.Get<ITreasureHuntDataProvider>();

    public void Dispose() => mayor.Dispose();

    [Fact]
    public void A_chest_beside_the_city_is_opened_once_and_gone_for_good()
    {
        mayor.AwaitEvent();
        Client.RunUntil(() => Lying(TreasureHuntType.CURRENCY_EVENT).Count == 3);
        var chest = Lying(TreasureHuntType.CURRENCY_EVENT)[0];

        Tap(chest);
        Tap(chest);
        Client.RunUntil(() => chest.WasCollected);

        Assert.NotNull(Client.Find<ResourcesBlimpView>());
        Client.RunUntil(() => Lying(TreasureHuntType.CURRENCY_EVENT).Count == 2);
        Assert.Equal(2, Treasures.GetTreasureQuantity(TreasureHuntType.CURRENCY_EVENT));
        Assert.Equal(1, mayor.Faults.Seen("TreasureService.openTreasure"));
        Assert.Empty(Client.Problems);
        Client.Restart();
        mayor.Player.Reach(GameStateId.City);
        Client.RunUntil(() => Lying(TreasureHuntType.CURRENCY_EVENT).Count == 2);
    }

    [Fact]
    public void A_chest_that_is_laid_out_anew_while_it_opens_still_shows_what_was_in_it()
    {
        mayor.AwaitEvent();
        Client.RunUntil(() => Lying(TreasureHuntType.CURRENCY_EVENT).Count == 3);
        var chest = Lying(TreasureHuntType.CURRENCY_EVENT)[0];

        Tap(chest);
        mayor.Get<TreasureSpawnedSignal.Trigger>().Fire(TreasureHuntType.CURRENCY_EVENT);
        Assert.True(chest.IsDestroyed);

        Client.RunUntil(() => Client.Stage.Scenes.FindAll<ResourcesBlimpView>().Any());
        Assert.Empty(Client.Problems);
    }

    [Fact]
    public void Who_watches_a_video_for_a_mishap_is_thanked()
    {
        mayor.CloseGreetings();
        Client.RunUntil(() => Lying(TreasureHuntType.VIDEO_AD).Count == 1);

        var mishap = Lying(TreasureHuntType.VIDEO_AD)[0];
        Tap(mishap, mishap.Node.GetAllInChildren<SpriteRenderer>().MaxBy(part => part.Bounds.Center.Y)!.Bounds.Center);

        mayor.Player.See(DialogConstants.QuestPopup);
        Assert.Empty(Lying(TreasureHuntType.VIDEO_AD));

        // The player's own quests may go meanwhile.
        mayor.Get<QuestsRemovedSignal.Trigger>().Fire([]);
        Client.Host.RunFor(1);
        mayor.Player.See(DialogConstants.QuestPopup);

        // Who leaves without having helped finds it again.
        mayor.Get<CloseAllDialogsCommand>().Execute();
        Client.RunUntil(() => Lying(TreasureHuntType.VIDEO_AD).Count == 1);
    }

    [Fact]
    public void The_end_of_an_event_clears_the_city_and_a_mishap_is_soon_announced_again()
    {
        mayor.AwaitEvent();
        Client.RunUntil(() => Lying(TreasureHuntType.VIDEO_AD).Count == 1 && Lying(TreasureHuntType.CURRENCY_EVENT).Count > 0);
        var mishap = Lying(TreasureHuntType.VIDEO_AD)[0];

        mayor.Wait(7 * 86_400);
        Client.RunUntil(() => mishap.IsDestroyed);

        Client.RunUntil(() => Lying(TreasureHuntType.VIDEO_AD).Count == 1);
        Assert.Empty(Lying(TreasureHuntType.CURRENCY_EVENT));
    }

    [Fact]
    public void The_hint_that_there_is_something_to_find_leaves_nothing_behind()
    {
        var place = new Node();
        var template = Client.Stage.Assets.Load<Template>("City/Treasures/TreasureHint")!;
        Client.Container.Instantiate<TreasureHuntInfoBlimpView>(template, place).Show("Look!");
        Assert.Single(place.Children);
        Client.Host.RunFor(4);
        Assert.Empty(place.Children);
    }

    private List<TreasureHuntCityView> Lying(TreasureHuntType type) =>
        [.. Client.Stage.Scenes.FindAll<TreasureHuntCityView>().Where(view => view.TreasureType == type)];

    private void Tap(TreasureHuntCityView treasure, Vector2? place = null)
    {
        var cameras = mayor.Get<ICityMapCameraController>().GetDepthSortedCameras();
        foreach (var camera in cameras)
            (camera.Node.Position, camera.OrthographicSize) = (treasure.Node.Position, 4);
        Client.Host.Tap(cameras[0].WorldToScreen(place ?? treasure.Node.Position));
    }
}
