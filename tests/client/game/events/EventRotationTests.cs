using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Frame.LoadingScreen;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City.Treasures;
using Tessary.Client.Game.Events;
using Tessary.World;
using Tessary.World.Features;

namespace Tessary.Client.Tests.Game;

public sealed class EventRotationTests
{
    [Fact]
    public void On_the_day_after_an_event_a_tournament_is_introduced_and_the_city_has_its_mishap()
    {
        using var mayor = new Mayor(StartingWorld.Advanced, firstEvent: "carnival_xx");
        var client = mayor.Client;
        mayor.AwaitEvent();
        mayor.Wait(7 * 86_400 + 60);
        mayor.Player.See(DialogConstants.TournamentEnd);
        client.Get<CloseCurrentDialogCommand>().Execute();

        mayor.Player.See(DialogConstants.TournamentEventIntro);
        client.Host.RunFor(1);
        Assert.Same(DialogConstants.TournamentEventIntro, mayor.Player.Window?.Dialog);

        client.Restart();
        mayor.Player.Reach(GameStateId.City);
        mayor.CloseGreetings();
        Assert.Single(
            client.Stage.Scenes.FindAll<TreasureHuntCityView>(), view => view.TreasureType == TreasureHuntType.VIDEO_AD);
    }

    [Fact]
    public void The_loading_screen_shows_the_event_that_the_player_is_in()
    {
        using var mayor = new Mayor(StartingWorld.Advanced, firstEvent: "scroll_aquatic");
        mayor.AwaitEvent();

        mayor.Client.Restart();
        mayor.Client.RunUntil(() => Pictures().Any());

        Assert.Equal(["loading_left", "loading_right"], Pictures().Select(picture => picture.Sprite!.Name));
        var assets = mayor.Get<IAllAssetsProvider>();
        Assert.All(
            Calendar.CurrencyEvents,
            each => Assert.True(assets.IsAssetInManifest("ui_background_loading_a", "eventimages", each.SubType)));

        IEnumerable<Image> Pictures() => mayor.Client.Stage.Scenes.FindAll<LoadingScreenMediator>()
            .SelectMany(screen => screen.Node.GetAllInChildren<Image>())
            .Where(image => image.Node.Name is "leftBackground" or "rightBackground");
    }

    [Fact]
    public void The_next_event_opens_a_window_of_its_own_without_a_restart()
    {
        using var mayor = new Mayor(StartingWorld.Advanced, firstEvent: "carnival_xx");
        var client = mayor.Client;
        Open(DialogConstants.Carnival20TheaterEventOverview);

        mayor.Wait(8 * 86_400);
        client.Host.RunFor(3);
        Assert.False(client.Get<IDialogModelDataProvider>().HasOpenDialog(DialogConstants.GenericErrorPopup));

        Open(DialogConstants.TheaterZodiacMain);
        Assert.Empty(client.Problems);

        void Open(Dialog expected)
        {
            // It begins when it can introduce itself, after what the last one still owed.
            while (!client.Get<ICurrencyEventDataProvider>().IsEventActive())
            {
                client.Get<CloseCurrentDialogCommand>().Execute();
                client.Host.RunFor(1);
            }

            mayor.AwaitEvent();
            Assert.Same(expected, client.Get<ICurrencyEventAssetProvider>().GetEventAssetMapping().EventMain);
            client.Get<OpenDialogCommand>().Execute(expected);
            client.RunUntil(() => client.Get<IDialogModelDataProvider>().HasOpenDialog(expected));
            client.Host.RunFor(2);
        }
    }
}
