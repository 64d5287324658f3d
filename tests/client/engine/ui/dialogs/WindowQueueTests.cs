using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City.Modes;
using static Tessary.Client.Engine.Ui.Dialogs.DialogConstants;

namespace Tessary.Client.Tests.Engine.Ui.Dialogs;

public sealed class WindowQueueTests : IDisposable
{
    private readonly WindowRig rig = new();

    private OpenDialogAsQueuedCommand Queue => rig.Get<OpenDialogAsQueuedCommand>();

    public void Dispose() => rig.Dispose();

    [Fact]
    public void Requests_wait_for_the_city_and_then_open_by_preference_and_arrival()
    {
        foreach (var dialog in new[] { Ranking, DownloadNeededPopup, RatingPopup, Inventory, DownloadNeededPopup, NewsWindow })
            Queue.Execute(dialog);
        rig.Settle();
        Assert.False(rig.Model.HasOpenDialogs);

        LoadCity();

        Assert.Equal(["News", "RatingPopup", "Ranking", "DownloadNeededPopup", "Inventory"], CloseOneByOne());
    }

    [Fact]
    public void A_request_that_may_not_open_yet_lets_others_pass_and_opens_on_return_to_the_city()
    {
        var inCity = false;
        LoadCity();
        Queue.Execute(NewsWindow, arePrerequisitesMet: () => inCity);
        Queue.Execute(Ranking);
        Assert.Equal(["Ranking"], CloseOneByOne());

        inCity = true;
        rig.Get<GameStateTransitionFinished.Trigger>().Fire(GameStateId.City);

        Assert.Equal(["News"], CloseOneByOne());
    }

    [Fact]
    public void Nobody_is_interrupted_while_editing_the_city()
    {
        _ = rig.Container.Create<CityBehindDialogs>();
        var mode = rig.Get<CityModeUpdatedSignal.Trigger>();
        LoadCity();
        rig.Open(Inventory);
        Queue.Execute(NewsWindow);
        rig.Get<CloseAllDialogsCommand>().Execute();
        mode.Fire(CityActionState.CREATE_ENTITY);
        rig.Settle();
        Assert.False(rig.Model.HasOpenDialogs);

        mode.Fire(CityActionState.DEFAULT);
        rig.Open(Inventory);

        Assert.Equal(["Inventory", "News"], CloseOneByOne());
    }

    [Fact]
    public void Closing_all_windows_does_not_use_up_the_queued_ones()
    {
        rig.Open(Inventory);
        Queue.Execute(NewsWindow);
        Queue.Execute(RatingPopup);
        LoadCity();
        Assert.Equal(["Inventory"], rig.Visible);

        rig.Get<CloseAllDialogsCommand>().Execute();
        rig.Settle();

        Assert.Equal(["News", "RatingPopup"], CloseOneByOne());
    }

    [Fact]
    public void News_for_a_window_that_still_shows_other_news_waits_for_its_turn()
    {
        News[] all = [new(), new(), new()];
        LoadCity();
        Array.ForEach(all, news => rig.Open(Ranking, news));
        rig.Open(Ranking, all[0]);

        var shown = new List<object?>();
        for (; rig.Model.CurrentOpenedDialog is { } window; rig.Settle())
        {
            shown.Add(window.DialogParams);
            rig.Get<CloseCurrentDialogCommand>().Execute();
        }

        Assert.Equal(all, shown);
    }

    [Fact]
    public void The_queue_is_finished_only_when_nothing_more_comes()
    {
        var finished = 0;
        LoadCity();
        Queue.Execute(NewsWindow);
        Queue.Execute(RatingPopup);
        rig.Settle();
        rig.Get<DialogQueueIsFinishedSignal>().Listen(() => finished++);

        rig.Get<CloseAllDialogsCommand>().Execute();
        rig.Settle();
        Assert.Equal((0, "RatingPopup"), (finished, rig.Visible.Single()));
        rig.Get<CloseAllDialogsCommand>().Execute();
        rig.Settle();

        Assert.Equal(1, finished);
    }

    [Fact]
    public void A_logout_drops_what_was_queued()
    {
        Queue.Execute(NewsWindow);
        rig.Get<LogoutSignal.Trigger>().Fire();
        LoadCity();

        Assert.False(rig.Model.HasOpenDialogs);
    }

    [Fact]
    public void A_logout_while_all_windows_close_does_not_hold_the_next_queue_back()
    {
        LoadCity();
        rig.Open(Inventory);
        rig.Get<CloseAllDialogsCommand>().Execute();
        rig.Get<ICoroutineService>().StopAllCoroutines();
        rig.Get<LogoutSignal.Trigger>().Fire();
        LoadCity();

        rig.Open(Inventory);
        Queue.Execute(NewsWindow);

        Assert.Equal(["Inventory", "News"], CloseOneByOne());
    }

    private void LoadCity()
    {
        rig.Get<CityGameStateLoadedFirstTimeSignal.Trigger>().Fire();
        rig.Settle();
    }

    private List<string> CloseOneByOne()
    {
        var names = new List<string>();
        while (rig.Model.CurrentOpenedDialog is { } window)
        {
            names.Add(window.DialogName);
            rig.Get<CloseDialogCommand>().Execute(window);
        }

        return names;
    }

    private sealed class News : IAnnouncement;
}
