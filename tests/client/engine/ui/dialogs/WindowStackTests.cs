using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Errors;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using static Tessary.Client.Engine.Ui.Dialogs.DialogConstants;

namespace Tessary.Client.Tests.Engine.Ui.Dialogs;

public sealed class WindowStackTests : IDisposable
{
    private static readonly ConfirmationPopupParam Question = new("Title", "Sure?");

    private readonly WindowRig rig = new();

    private WindowRig.Script Script => rig.Host.Stage.Get<WindowRig.Script>();

    public void Dispose() => rig.Dispose();

    [Fact]
    public void The_table_finds_entries_by_dialog_name_and_by_member_name()
    {
        Assert.InRange(GetAllDialogs().Count, 553, 700);
        Assert.Equal<DialogBase?>([BuildingWithID, HelpGeneric, DiplomaRewardScreen, null],
            new[] { "Building", "Help_generic", "Reward", "building" }.Select(GetDialogByName));
        Assert.Same(Building, GetDialogByReflection("Building"));
        Assert.Throws<InvalidCastException>(() => GetDialog("ErrorGeneric"));
    }

    [Fact]
    public void Errors_stay_above_later_popups_and_the_dimmer_just_below_them()
    {
        var first = rig.Open(ConfirmationPopup, Question);
        var error = rig.Open(GenericErrorPopup, new ErrorPopupConfiguration());
        var second = rig.Open(ConfirmationPopup, Question);

        Assert.Equal([6010, 6020, 6030], new[] { first, second, error }.Select(
            window => rig.ViewOf(window).Node.Require<Canvas>().SortingOrder));
        Assert.Equal(6028, rig.Dimmer.Node.Require<Canvas>().SortingOrder);
    }

    [Fact]
    public void Only_the_newest_ordinary_window_shows_and_closing_it_brings_back_the_one_before()
    {
        var view = rig.ViewOf(rig.Open(Inventory));
        var ranking = rig.Open(Ranking);
        rig.Settle();
        Assert.Equal(["Ranking"], rig.Visible);

        rig.Host.Click(rig.ViewOf(ranking).CloseButton!);
        rig.Settle();

        Assert.Same(view, Assert.Single(rig.Windows));
        Assert.Equal(["Inventory"], rig.Visible);
    }

    [Fact]
    public void A_press_that_came_before_the_player_could_see_the_window_does_not_close_it()
    {
        rig.Host.FrameLength = TimeSpan.FromSeconds(1);
        var window = rig.Open(Inventory);
        rig.Host.RunUntil(() => window.FinishedAnimating);
        rig.Host.Tap(new Vector2(5));
        rig.Host.RunFrames(3);
        Assert.True(rig.Model.HasOpenDialog(window));

        rig.Host.Tap(new Vector2(5));
        Assert.False(rig.Model.HasOpenDialogs);
    }

    [Fact]
    public void The_back_key_and_the_dimmer_close_a_window_only_once_it_has_arrived_even_if_it_was_opened_twice()
    {
        rig.Open(Inventory);
        rig.Host.RunFrames(3);
        rig.PressBack();
        rig.Host.Tap(new Vector2(5));
        Assert.True(rig.Model.HasOpenDialogs);

        rig.Settle();
        rig.Open(Inventory);
        rig.PressBack();
        Assert.False(rig.Model.HasOpenDialogs);

        rig.Open(Ranking);
        rig.Settle();
        rig.Host.Tap(new Vector2(5));
        Assert.False(rig.Model.HasOpenDialogs);
    }

    [Fact]
    public void An_error_popup_is_left_by_its_button_or_the_back_key_and_not_by_a_click_beside_it()
    {
        rig.Open(GenericErrorPopup, new ErrorPopupConfiguration());
        rig.Settle();
        rig.Host.Tap(new Vector2(5));
        Assert.True(rig.Model.HasOpenDialogs);

        rig.PressBack();
        Assert.False(rig.Model.HasOpenDialogs);
    }

    [Fact]
    public void Retrying_after_a_time_out_leaves_the_download_error_open()
    {
        var download = rig.Open(RetryErrorPopup, new AssetWriteErrorPopupConfiguration());
        var timeout = new TimeoutErrorPopupConfiguration();
        rig.Open(RetryErrorPopup, timeout);

        timeout.ButtonOnClick();

        Assert.Equal([download], rig.Model.GetOpenDialogs());
    }

    [Fact]
    public void One_press_of_the_back_key_cancels_one_popup()
    {
        var cancelled = 0;
        rig.Open(ConfirmationPopupWithHardwareBackButton, Question.SetOnCancel(null, () => cancelled++));
        rig.Settle();

        rig.PressBack();

        Assert.Equal((1, false), (cancelled, rig.Model.HasOpenDialogs));
    }

    [Fact]
    public void A_confirmation_that_closes_all_windows_announces_that_once()
    {
        var allClosed = 0;
        rig.Get<AllDialogClosedSignal>().Listen(() => allClosed++);
        var view = rig.ViewOf(
            rig.Open(ConfirmationPopup, Question.SetOnConfirm(null, rig.Get<CloseAllDialogsCommand>().Execute)));
        rig.Settle();

        rig.Host.Click(view.Node.SelfAndDescendants().Single(node => node.Name == "accept"));

        Assert.Equal(1, allClosed);
    }

    [Fact]
    public void A_content_may_open_a_popup_while_its_window_is_being_built()
    {
        Script.OnSetup = () => rig.Open(ConfirmationPopup, Question);
        rig.Open(SettingsWindow);
        rig.Settle();

        Assert.Equal(["Settings", "ConfirmationPopup"], rig.Visible);
    }

    [Theory]
    [InlineData("Settings", nameof(FormatException))]
    [InlineData("TournamentEndedReward", "DialogRootObjectNotFound", "The window TournamentEndedReward is missing")]
    public void A_window_that_cannot_be_built_is_recorded_and_leaves_nothing_behind(
        string name, string error, params string[] logged)
    {
        Script.OnSetup = () => throw new FormatException();
        rig.Open(GetDialogByName(name)!);
        rig.Settle();

        Assert.Equal([error], rig.Tracker.ErrorNames);
        AssertNothingIsLeft(logged);
    }

    [Fact]
    public void A_logout_or_a_scene_change_takes_windows_and_dimmer_along()
    {
        rig.Open(Inventory);
        rig.Get<LogoutSignal.Trigger>().Fire();
        rig.Settle();
        AssertNothingIsLeft();

        rig.Open(Inventory);
        rig.Open(Ranking);
        rig.Host.Stage.Scenes.Unload(rig.Host.Stage.Scenes.Active);
        rig.Settle();
        AssertNothingIsLeft();
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void However_fast_windows_come_and_go_the_back_key_closes_them_all(int seed)
    {
        var dice = new Random(seed);
        Action[] moves =
        [
            () => rig.Open(Inventory), () => rig.Open(Ranking), () => rig.Open(CauldronWindow),
            () => rig.Open(ConfirmationPopup, Question),
            () => rig.Open(SettingsWindow), rig.PressBack, rig.Get<CloseCurrentDialogCommand>().Execute,
            rig.Get<CloseCurrentDialogNonAnimatedCommand>().Execute, rig.Get<CloseAllDialogsCommand>().Execute,
            () => rig.Host.Tap(new Vector2(dice.Next(1920), dice.Next(1080))),
            () => rig.Windows.Find(view => view.Node.Name == "Settings")?.OpenTab(
                dice.Next(2) == 0 ? SettingsMore : SettingsGameplay),
        ];
        for (var i = 0; i < 300; i++)
        {
            moves[dice.Next(moves.Length)]();
            rig.Host.RunFrames(dice.Next(4) * dice.Next(4));
        }

        for (var open = rig.Model.GetOpenDialogs().Count; open > 0; open--)
        {
            rig.Settle();
            rig.PressBack();
        }

        rig.Settle();
        AssertNothingIsLeft();
        Assert.Empty(rig.Tracker.Errors);
    }

    [Fact]
    public void Tabs_skip_what_is_unavailable_and_load_once_even_when_switched_during_a_fade()
    {
        var view = rig.ViewOf(rig.Open(SettingsWindow, tab: RankingContent));
        rig.Settle();
        var buttons = view.Node.SelfAndDescendants().Single(node => node.Name == "tabContainer").Children;
        Assert.Equal([false, true, true, true, false], buttons.Take(5).Select(button => button.ActiveSelf));

        view.OpenTab(SettingsGameplay);
        rig.Host.RunFrames(3);
        rig.Host.Click(buttons[3]);
        rig.Settle();
        rig.Host.Click(buttons[1]);

        Assert.Equal(["SettingsAccount_content", "SettingsMore_content", "SettingsAccount_content"], Script.Loaded);
        Assert.True(view.DialogComponent.Tabs[1].Mediator!.Node.Parent!.Get<CanvasGroup>() is { Alpha: 1, Interactable: true });
    }

    [Fact]
    public void Going_back_to_the_tab_that_is_fading_out_keeps_its_content()
    {
        var view = rig.ViewOf(rig.Open(SettingsWindow));
        view.OpenTab(SettingsGameplay);
        rig.Host.RunFrames(3);
        view.OpenTab(GetDialogByName("SettingsAccount_content"));
        rig.Settle();

        Assert.Equal(["SettingsAccount_content"], Script.Loaded);
        Assert.True(view.DialogComponent.Tabs[1].Mediator!.Node.Parent!.Get<CanvasGroup>() is { Alpha: 1, Interactable: true });
    }

    private void AssertNothingIsLeft(params string[] logged)
    {
        Assert.Empty(rig.Windows);
        Assert.Equal((false, false, 0), (rig.Model.HasOpenDialogs, rig.Dimmer.BlocksRaycasts, rig.Dimmer.Alpha));
        Assert.Equal(logged, rig.Host.Log.Errors);
    }
}
