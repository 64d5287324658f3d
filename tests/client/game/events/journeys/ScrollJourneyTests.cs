using Tessary.Api.Records;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Events.Journeys;
using Tessary.Client.Game.Events.Theater;
using Tessary.Client.Game.Events.Theater.Progress;
using Tessary.Client.Game.Resources;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

/// <summary>A journey along the chests of a landscape, played through its window against the real world.</summary>
public sealed class ScrollJourneyTests : IDisposable
{
    private readonly Mayor mayor = new(StartingWorld.Advanced, firstEvent: "scroll_aquatic");

    private TestClient Client => mayor.Client;

    private TheaterEventProgressBar Steps => Client.Find<TheaterEventProgressBar>();

    private Vector2 Traveller => Client.Find<ScrollingBackgroundAvatarSkeletalAnimator>().Node.Position;

    public void Dispose() => mayor.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_traveller_goes_from_chest_to_chest_and_beyond_the_goal(bool isImpatient)
    {
        mayor.AwaitEvent();
        Client.Get<OpenChestCommand>().Execute(Client.Get<ICurrencyEventDataProvider>().GetCurrencyOptions()[^1]);
        Client.RunUntil(() => mayor.Has(ResourceType.EVENT_CURRENCY) == 745);
        Client.Get<OpenDialogCommand>().Execute(DialogConstants.ScrollAquaticMain);
        Client.RunUntil(() => Client.Stage.Scenes.FindAll<ScrollingEventChestView>().Any());

        // What lies beyond the goal counts for the next way.
        for (var last = 0; last <= Steps.Progress;)
        {
            last = Steps.Progress;
            OpenChest(isImpatient);
            Client.RunUntil(() => Steps.Progress == Client.Find<AbstractEventProgressMediator>().GetCurrentProgress());
        }

        OpenChest(isImpatient);
        Assert.Empty(Client.Problems);
    }

    [Fact]
    public void On_the_day_of_double_payback_the_traveller_is_carried_on_as_far_as_it_counts()
    {
        mayor.AwaitEvent();
        mayor.Wait(4 * 86_400 + 100);
        mayor.CloseGreetings();
        mayor.Grant(ResourceType.EVENT_CURRENCY, 200);
        OpenLandscape();

        OpenChest(isImpatient: false);
        Client.RunUntil(() => Steps.Progress > 0);
        Client.Host.RunFor(3);
        var place = Traveller;
        Client.Get<CloseCurrentDialogCommand>().Execute();
        Client.Host.RunFor(1);
        OpenLandscape();

        Assert.InRange(place.X, 0, Client.Stage.ScreenSize.X);
        Assert.True(Vector2.Distance(place, Traveller) < 2, $"{place} {Traveller}");
    }

    [Fact]
    public void A_refused_chest_stays_in_sight_and_the_traveller_turns_back()
    {
        mayor.AwaitEvent();
        OpenLandscape();
        var place = Traveller;
        mayor.Faults.Refuse("ChestsService.openChestAndCollect", new SoftGameExceptionVO { title = "No", message = "Not now." });

        var chest = Client.Stage.Scenes.FindAll<ScrollingEventChestView>().First().Node;
        mayor.Player.Click(BuyButton(chest));
        Client.RunUntil(() => mayor.Player.Window?.Dialog == DialogConstants.GenericErrorPopup);
        Client.Host.RunFor(5);

        Assert.True(Vector2.Distance(place, Traveller) < 2, $"{place} {Traveller}");
        Assert.Equal(1, chest.GetAllInChildren<CanvasGroup>().Min(group => group.Alpha));
    }

    [Theory]
    [InlineData(960, 1080)]
    [InlineData(900, 1600)]
    public void In_a_narrow_window_all_chests_can_be_clicked(int width, int height)
    {
        mayor.AwaitEvent();
        OpenLandscape();
        mayor.Player.Click("tutorialOverlay");

        Client.Stage.ScreenSize = new Vector2(width, height);
        Client.Host.RunFor(1);

        Assert.All(
            Client.Stage.Scenes.FindAll<ScrollingEventChestView>(),
            chest => Assert.True(Client.Host.CanClick(BuyButton(chest.Node).Node), $"{chest.Node.WorldRect}"));
    }

    [Fact]
    public void The_traveller_reaches_the_chest_although_the_window_becomes_narrow_on_the_way()
    {
        mayor.AwaitEvent();
        OpenLandscape();

        mayor.Player.Click(BuyButton(Client.Stage.Scenes.FindAll<ScrollingEventChestView>().First().Node));
        Client.Host.RunFor(0.7);
        Client.Stage.ScreenSize = new Vector2(960, 1080);
        OpenChest(isImpatient: false);
        Client.Host.RunFor(3);
        ExpectSamePlaceAfterReopening();
    }

    [Theory]
    [InlineData(0.3f)]
    [InlineData(3)]
    public void The_landscape_fills_a_wide_window_and_scrolls_on_when_the_window_is_narrow_again(float secondsOfScrolling)
    {
        mayor.AwaitEvent();
        OpenLandscape();
        OpenChest(isImpatient: false);
        Client.RunUntil(() => Steps.Progress > 0);
        Client.Host.RunFor(secondsOfScrolling);
        var size = Client.Stage.ScreenSize;

        Client.Stage.ScreenSize = new Vector2(size.Y * 3, size.Y);
        Client.Host.RunFor(3);
        var landscape = Client.Stage.Scenes.FindAll<AspectRatioFitter>().First(each => each.Node.Name == "backgroundRoot").Node;
        Assert.InRange(landscape.WorldRect.XMax, Client.Stage.ScreenSize.X - 1, float.MaxValue);

        Client.Stage.ScreenSize = size;
        Client.Host.RunFor(0.1);
        ExpectSamePlaceAfterReopening();
    }

    private static Button BuyButton(Node chest) =>
        chest.GetAllInChildren<Button>().First(button => button.Node.Name == "buyButton");

    private void ExpectSamePlaceAfterReopening()
    {
        var place = Traveller;
        Client.Get<CloseCurrentDialogCommand>().Execute();
        Client.Host.RunFor(1);
        OpenLandscape();
        Assert.True(Vector2.Distance(place, Traveller) < 2, $"{place} {Traveller}");
    }

    private void OpenLandscape()
    {
        Client.Get<OpenDialogCommand>().Execute(DialogConstants.ScrollAquaticMain);
        Client.RunUntil(() => Client.Stage.Scenes.FindAll<ScrollingEventChestView>().Any());
        Client.Host.RunFor(3);
    }

    private void OpenChest(bool isImpatient)
    {
        var windows = mayor.Get<IDialogModelDataProvider>();
        Client.RunUntil(() =>
        {
            if (isImpatient)
                Press<ScrollingBackgroundSkipAnimationButtonMediator>();
            Press<ScrollingEventChestView>();
            return windows.HasOpenDialog(DialogConstants.ScrollAquaticReward);
        });
        Client.Host.RunFor(0.5);
        Client.Find<TheaterEventRewardDialogMediator>().Close();
        Client.RunUntil(() => !windows.HasOpenDialog(DialogConstants.ScrollAquaticReward));

        void Press<T>() where T : Component =>
            Client.Stage.Scenes.FindAll<T>().SelectMany(part => part.Node.GetAllInChildren<Button>())
            .FirstOrDefault(button => button.Node.Name is "skipButton" or "buyButton" && button.IsInteractable)?.Click();
    }
}
