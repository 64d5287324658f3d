using Tessary.Api;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication.Requests;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using static Tessary.Client.Engine.Ui.Dialogs.DialogConstants;

namespace Tessary.Client.Tests.Engine.Ui.Dialogs;

/// <summary>Windows that fetch their data, and those whose tabs share one list.</summary>
public sealed class WindowKindTests : IDisposable
{
    private const string Tabs = """
        <DialogComponent.tabs>
          <Item name-key="A" content="SettingsGameplay_content" />
          <Item name-key="B" content="SettingsMore_content" />
        </DialogComponent.tabs>
        """;

    private readonly WindowRig rig = new();

    public WindowKindTests()
    {
        const string content = """<Template><DataSheet size="700 200" /></Template>""";
        rig.Content.With("templates/hud/settings/SettingsGameplay_content.xml", content)
            .With("templates/hud/settings/SettingsMore_content.xml", content);
    }

    private List<string> Calls => rig.Host.Stage.Get<WindowRig.Script>().Loaded;

    public void Dispose()
    {
        var problems = rig.Host.Log.Errors.Concat(rig.Tracker.ErrorNames).ToList();
        rig.Dispose();
        Assert.Empty(problems);
    }

    [Fact]
    public void A_loading_window_is_blocked_until_its_data_comes_and_gives_that_to_its_tabs_in_place_of_the_parameter()
    {
        var window = Open($"""<FetchingWindow style-name="TabWindow">{Tabs}</FetchingWindow>""");
        var (view, spinner) = ((FetchingWindow)rig.ViewOf(window), rig.Part(window, "loadingBlocker"));
        Assert.Same(spinner, rig.Host.Stage.Get<EventSystem>().Raycast(spinner.WorldRect.Center + new Vector2(200)));
        Assert.Equal(0, CanvasGroup.AlphaOf(spinner));

        view.Receive("first");
        rig.Host.Click(rig.Part(window, "tabContainer").Children[1]);
        view.Receive("second");
        rig.Host.RunFor(3.5);

        Assert.Equal(["fetch", "0 first", "1 first", "0 second", "1 second"], Calls);
        Assert.False(spinner.ActiveSelf);
    }

    [Fact]
    public void A_window_that_still_waits_shows_its_spinner_can_be_closed_and_ignores_the_late_answer()
    {
        var window = Open($"""<FetchingWindow style-name="TabWindow">{Tabs}</FetchingWindow>""");
        var view = (FetchingWindow)rig.ViewOf(window);
        rig.Host.RunFor(2.5);
        Assert.Equal(1, CanvasGroup.AlphaOf(rig.Part(window, "loadingBlocker")));

        rig.PressBack();
        rig.Settle();
        view.Receive("late");

        Assert.Empty(rig.Windows);
        Assert.Equal(["fetch"], Calls);
    }

    [Theory]
    [InlineData(false), InlineData(true)]
    public void A_loading_window_closes_when_just_its_data_are_refused(bool hasData)
    {
        var window = Open($"""<FetchingWindow style-name="TabWindow">{Tabs}</FetchingWindow>""");
        var view = (FetchingWindow)rig.ViewOf(window);
        if (hasData)
            view.Receive("data");

        var owners = rig.Host.Stage.Get<RequestOwners>();
        var other = new RequestInventoryServiceGetItems();
        owners.Attempt(() => owners.AssignOwner(other), () => { });

        owners.Refuse(other.RequestId, price: null);
        rig.Settle();
        Assert.NotEmpty(rig.Windows);

        owners.Refuse(view.Request.RequestId, price: null);
        rig.Settle();
        Assert.Equal(hasData, rig.Windows.Count > 0);
    }

    [Fact]
    public void A_loading_popup_grows_with_what_its_data_brings()
    {
        var window = Open("""<FetchingWindow style-name="NormalPopup" fit-to-content="true" content="SettingsMore_content" />""");
        var frame = rig.Part(window, "windowContainer");
        var before = frame.Size;

        ((FetchingWindow)rig.ViewOf(window)).Receive("data");

        Assert.Equal(new Vector2(0, DataSheet.Growth), frame.Size - before);
    }

    [Fact]
    public void The_tabs_of_a_single_list_refill_it_once_for_each_change()
    {
        var window = Open($"""<OneListWindow style-name="TabWindowSingleScrollView">{Tabs}</OneListWindow>""");
        var buttons = rig.Part(window, "tabContainer").Children;

        foreach (var tab in new[] { 0, 1, 1, 0 })
            rig.Host.Click(buttons[tab]);

        Assert.Equal(["0 parameter", "tab 0", "tab 1", "tab 0"], Calls);
        Assert.Single(rig.Part(window, "contentContainer").Children);
        Assert.NotSame(buttons[0].Require<Image>().Sprite, buttons[1].Require<Image>().Sprite);
    }

    private OpenedDialogData Open(string root)
    {
        rig.Content.With(
            "templates/social/rankings/windows/Ranking.xml", $"""<Template based-on="Dialogs/Window">{root}</Template>""");
        var window = rig.Open(Ranking, "parameter");
        rig.Settle();
        return window;
    }

    private sealed class DataSheet : AbstractContent<string>
    {
        public const float Growth = 50;

        protected override void UpdateUIWithData(string data)
        {
            Stage.Get<WindowRig.Script>().Loaded.Add($"{TabIndex} {data}");
            Node.SizeDelta += new Vector2(0, Growth);
        }
    }

    private sealed class FetchingWindow : AbstractWindowLoadingMediator<string>
    {
        public ServerRequest Request { get; } = new RequestInventoryServiceGetItems();

        public void Receive(string data) => NotifyDataUpdated(data);

        protected override void StartLoadingData()
        {
            Stage.Get<RequestOwners>().AssignOwner(Request);
            Stage.Get<WindowRig.Script>().Loaded.Add("fetch");
        }
    }

    private sealed class OneListWindow : AbstractSingleScrollViewWindowMediator<DataSheet>
    {
        protected override void UpdateTabContent(int index) => Stage.Get<WindowRig.Script>().Loaded.Add($"tab {index}");

        protected override DialogBase GetScrollViewDialog() => SettingsMore;
    }
}
