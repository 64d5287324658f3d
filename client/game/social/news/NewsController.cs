/*
 * Connects the news with the server. Fetching only sends a request; the answer arrives later on
 * the bus and is handed to the setter, which replaces the stored news. After the city's startup,
 * the news window is queued if urgent news is unread and no tutorial is in the way. Opened pages
 * and clicked links are reported to the server as well.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Tutorial;

namespace Tessary.Client.Game.Social.News;

public sealed class NewsController(
    INewsSetter setter, INewsDataProvider news, ITutorialModelDataProvider tutorial, OpenDialogAsQueuedCommand openDialogAsQueued)
    : QuorController
{
    public void FetchNews() => MessageBus.SendBackendMessage(new RequestNewsServiceFetchNews());

    public void TrackNewsOpen(INewsConfig config, int page, bool isFirstRead) => Track("open", config, page, isFirstRead);

    public void TrackNewsClickLink(INewsConfig config, int page, bool isFirstRead) =>
        Track("click_link", config, page, isFirstRead);

    /// <summary>
    /// A null answer counts as an empty list, so it clears the stored news.
    /// </summary>
    protected override void SubscribeToBus() => Subscribe<ResponseNewsServiceFetchNews>(
        response => setter.SetNewsConfigs((response.ResponseData ?? []).Select(vo => new NewsConfig(vo))));

    [Inject]
    private void Listen(CityStartupProcessedSignal startupProcessed) => Subscribe(startupProcessed, () =>
    {
        // Relies on news that has already arrived: while the model is empty, nothing counts as
        // unread and no window is queued.
        if (IsOutsideTutorial() && news.HasUnreadPriorityNews())
            openDialogAsQueued.Execute(DialogConstants.NewsWindow, arePrerequisitesMet: IsOutsideTutorial);
    });

    /// <summary>
    /// Whether no tutorial is running or about to start. Checked again before the window opens, as a tutorial may start late.
    /// </summary>
    private bool IsOutsideTutorial() => !tutorial.ShouldStartTutorial && !tutorial.IsTutorialCurrentlyActive;

    /// <summary>
    /// Both kinds of report send the same record and differ only in the action's name.
    /// </summary>
    private void Track(string action, INewsConfig config, int page, bool isFirstRead) =>
        MessageBus.SendBackendMessage(new RequestNewsServiceTrackNews(new TrackNewsVO
        {
            action = action,
            type = config.Type,
            theme = config.Theme,
            tab = page,
            priority = config.Urgent,
            firstRead = isFirstRead,
        }));
}
