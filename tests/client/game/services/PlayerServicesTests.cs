using System.Runtime.CompilerServices;
using Tessary.Client.Core.Frame.Experiments;
using Tessary.Client.Core.Frame.Memory;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Requirements;
using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Services.Consent;
using Tessary.Client.Game.Services.Privacy;
using Tessary.Client.Game.Services.Rating;
using Tessary.Client.Game.Services.Support;
using Tessary.Client.Game.Shop.Videos;

namespace Tessary.Client.Tests.Game;

public sealed class PlayerServicesTests
{
    [Theory]
    [InlineData("remindMeLaterButton", 3)]
    [InlineData("dismissButton", 28)]
    [InlineData("rateButton", null)]
    [InlineData("Escape", 28)]
    public void The_rating_prompt_follows_a_quest_and_stays_away_as_long_as_the_answer_says(string button, int? days)
    {
        using var client = TestClient.Idle(container =>
        {
            var config = StandIns.Of<ICityEntityConfig>();
            Actor.Bind<ICityEntityConfigsModelDataProvider>(container, []).Answer("GetCityEntityConfigForEntityId", config);
            Actor.Bind<ICityResearchDataProvider>(container, []).Answer("IsEntityResearched", true);
        });
        OpenTheQueue(client);
        Assert.False(IsAskedAfterQuest(client, isTutorial: true));
        Assert.True(IsAskedAfterQuest(client));

        if (button == "Escape")
            client.Get<CloseCurrentDialogCommand>().Execute();
        else
            client.Host.Click(client.Find<RatingMediator>().Node.SelfAndDescendants().Single(node => node.Name == button));

        client.Host.Skip(TimeSpan.FromDays(days ?? 1000) - TimeSpan.FromHours(1));
        Assert.False(IsAskedAfterQuest(client));
        client.Host.Skip(TimeSpan.FromHours(2));
        Assert.Equal(days is not null, IsAskedAfterQuest(client));
    }

    [Fact]
    public void The_newsletter_is_offered_once_however_often_the_city_is_entered_meanwhile()
    {
        using var client = TestClient.Idle(container =>
            Actor.Bind<IPrivacyDataProvider>(container, []).Answer("ShouldShowNewsletterSubscribeDialog", true));
        client.Get<GameStateChangedSignal.Trigger>().Fire(GameStateId.City);
        client.Get<GameStateChangedSignal.Trigger>().Fire(GameStateId.City);
        OpenTheQueue(client);
        Assert.True(client.Get<IDialogModelDataProvider>().HasOpenDialog(DialogConstants.SubscribeNewsletter));

        client.Get<CloseCurrentDialogCommand>().Execute();

        Assert.False(client.Get<IDialogModelDataProvider>().HasOpenDialogs);
    }

    [Fact]
    public void Warnings_in_a_row_clean_up_once_and_a_clean_up_that_was_cut_off_blocks_no_later_one()
    {
        using var client = TestClient.Idle();
        var cleanUps = 0;
        client.Get<LowMemorySignal>().Listen(() => cleanUps++);
        var watch = client.Stage.Get<MemoryWatch>();

        watch.Warn();
        watch.Warn();
        Assert.Equal((1, 2), (cleanUps, client.Get<ILowMemoryDataProvider>().GetNumberOfLowMemoryWarningsThisSession()));

        client.Get<ICoroutineService>().StopAllCoroutines();
        watch.Warn();
        client.Host.RunFrames(5);
        Assert.Equal(2, cleanUps);
        Assert.Equal(
            VisitingEscalationLevel.ForceLowEndGraphics, client.Get<ILowMemoryDataProvider>().GetVisitedCityStartLoadingLevel());
        Assert.Empty(client.Problems);
    }

    [Fact]
    public void A_clean_up_frees_the_pictures_nobody_shows_and_never_loads_a_shown_one_twice()
    {
        using var client = TestClient.Idle();
        var shown = client.Stage.Assets.Load<Sprite>("ui/icons/ui_icon_help")!;
        var unused = LoadAndDrop(client, "backgrounds/race_elves");

        client.Stage.Get<MemoryWatch>().Warn();
        client.Host.RunFrames(5);

        Assert.False(unused.IsAlive);
        Assert.Same(shown.Texture, client.Stage.Assets.Load<Sprite>("ui/icons/ui_icon_info")!.Texture);
        Assert.NotNull(client.Stage.Assets.Load<Sprite>("backgrounds/race_elves"));
    }

    [Fact]
    public void The_ad_network_starts_once_for_each_login()
    {
        var starts = 0;
        using var client = TestClient.Idle(container =>
            container.BindCommand<VideoAdInitializeAdNetworkCommand>().To((Container _) => () => starts++));
        var initialize = client.Get<InitializeConsentManagementCommand>();

        initialize.Execute();
        initialize.Execute();
        client.Get<LogoutSignal.Trigger>().Fire();
        initialize.Execute();

        Assert.Equal(2, starts);
    }

    [Fact]
    public void Of_two_assignments_to_one_test_the_first_counts_and_a_new_list_replaces_the_old()
    {
        using var host = new HeadlessHost();
        var model = new ABTestsModel();
        model.SetAssignments([new() { testName = "old", groupName = "a" }]);

        model.SetAssignments([new() { testName = "intro", groupName = "a" }, new() { testName = "intro", groupName = "b" }]);

        Assert.Equal([true, false, false, false], new[] { ("intro", "a"), ("intro", "A"), ("intro", "b"), ("old", "a") }
            .Select(pair => model.IsTestActiveForGroup(pair.Item1, pair.Item2)));
    }

    [Theory]
    [InlineData("https://help.example/page?token=secret", "https://help.example/page?token=secret")]
    [InlineData("", "https://fallback.example/")]
    [InlineData("file:///etc/passwd", null)]
    public void Only_web_pages_are_opened_and_the_caller_always_hears_back(string url, string? opened)
    {
        using var host = new HeadlessHost();
        var done = false;

        WebviewUtil.OpenUrl(new WebviewUrlParam(url)
        {
            FallbackUrl = "https://fallback.example/",
            OnWebviewProcessDoneCallback = () => done = true,
        });

        Assert.Equal(opened, host.Desktop.OpenedAddresses.SingleOrDefault()?.ToString());
        Assert.True(done);
        Assert.DoesNotContain(host.Log.Lines, line => line.Contains("secret"));
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference LoadAndDrop(TestClient client, string sprite) =>
        new(client.Stage.Assets.Load<Sprite>(sprite)!.Texture);

    private static void OpenTheQueue(TestClient client)
    {
        client.Get<CityGameStateLoadedFirstTimeSignal.Trigger>().Fire();
        client.Host.RunFor(1.5);
    }

    private static bool IsAskedAfterQuest(TestClient client, bool isTutorial = false)
    {
        client.Get<QuestCollectedSignal.Trigger>().Fire(Quest(isTutorial));
        client.Get<AfterAllDialogClosedSignal.Trigger>().Fire();
        client.Host.RunFor(0.5);
        return client.Get<IDialogModelDataProvider>().HasOpenDialog(DialogConstants.RatingPopup);
    }

    private static IQuest Quest(bool isTutorial) => Actor.Of<IQuest>().Answer("IsTutorial", isTutorial).As<IQuest>();
}
