/*
 * Checks how a batch of requests is sent, retried and ended, and what the player sees meanwhile.
 * InterceptTries collects each sending in Tries, and a test plays the transport by calling OnError
 * or OnSuccess on a try's Report. Time moves only through Host.RunFor, so waits are checked just
 * before and just after they should end. The results are read from the Outcome of a batch, from
 * the signals list and from the state in Around. The last tests leave the bus aside and try the
 * batcher, the callback and the bare manager directly.
 */
using Tessary.Api;
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Communication.Errors;
using Tessary.Client.Core.Communication.Requests;
using Tessary.Client.Game.Events.Merge;

namespace Tessary.Client.Tests.Core.Communication;

public sealed class RequestManagerTests : CommunicationFixture
{
    private static readonly IBackendRequestSettings Blocking = BaseBackendRequestSettings.LOADING_BLOCKER_REQUEST_SETTINGS;
    private static readonly IError TimeOut = new TimeOutError("");
    private readonly List<string> signals = [];

    public RequestManagerTests()
    {
        InterceptTries();
        Container.Resolve<LongRequestRunningSignal>().Listen(_ => signals.Add("long"));
        Container.Resolve<RequestRetriedSignal>().Listen(_ => signals.Add("retried"));
    }

    [Fact]
    public void Time_outs_are_retried_after_one_and_two_seconds_and_then_the_player_is_asked()
    {
        var outcome = Send(Blocking, new RequestCityMapServiceUpdate());
        // Long enough for the "long" signal, which must be noted once and ahead of the first
        // "retried".
        Host.RunFor(5.1);
        // The wait in seconds is also the number of tries sent so far. After the first time-out
        // there is still one try at 0.9 seconds and a second one by 1.1; after the next there are
        // two at 1.9 and three by 2.1.
        foreach (var wait in new[] { 1, 2 })
        {
            Tries[^1].Report.OnError(TimeOut);
            Host.RunFor(wait - 0.1);
            Assert.Equal((wait, true), (Tries.Count, Around.IsBlocked));
            Host.RunFor(0.2);
        }

        // The two silent retries are used up, so the popup takes the place of the blocker. The
        // outcome shows no end, because the batch still waits for the player.
        Tries[2].Report.OnError(TimeOut);
        Host.RunFor(10);

        Assert.Equal(Tries[0].Requests, Tries[2].Requests);
        Assert.Equal(["long", "retried", "retried"], signals);
        Assert.Equal(("retry 1, retry 2", false, true), (outcome.ToString(), Around.IsBlocked, Around.IsRetryPopupOpen));
    }

    [Fact]
    public void What_was_queued_earlier_is_not_refused_to_whoever_asks_next()
    {
        var refusals = 0;
        var queue = new MergeGeneratorRequestBatcher(
            Container.Resolve<ICoroutineService>(), _ => Bus.SendBackendMessage(new RequestCityMapServiceUpdate()));
        // Only queued for now. The sending in the next statement brings it out too, while the
        // attempt is under way, and it must not be taken for a part of that attempt.
        queue.Add("chest");
        RequestOwners.Current.Attempt(() => Bus.SendBackendMessage(new RequestResearchServiceStart()), () => refusals++);

        Assert.Equal(2, Tries.Count);
        foreach (var (requests, _) in Tries)
        {
            Receive(new ResponseExceptionServiceException
            {
                RequestId = requests[0].RequestId,
                ResponseData = new SoftGameExceptionVO(),
            });
            // Refusals never falls back to 0, so this also requires that the queued update left
            // before the research request.
            Assert.Equal(requests[0] is RequestResearchServiceStart ? 1 : 0, refusals);
        }
    }

    [Fact]
    public void Without_the_retry_popup_nothing_shows_and_the_callback_hears_the_end()
    {
        // The callback still hears the retry, although neither the long-running nor the retried
        // signal is raised for these settings.
        var outcome = Send(new BaseBackendRequestSettings(numberOfSilentRetries: 1), new RequestCityMapServiceUpdate());
        Host.RunFor(6);
        Tries[0].Report.OnError(TimeOut);
        Host.RunFor(1.1);
        Tries[1].Report.OnError(TimeOut);

        Assert.Equal("retry 1, TimeOutError", outcome.ToString());
        Assert.Empty(signals.Concat(Around.Popups));
        Assert.False(Around.IsRetryPopupOpen);
    }

    [Theory]
    [InlineData(true, true, "fatal ClientExceptionError 7")]
    [InlineData(false, true, "Sorry, an error has occurred!: No.")]
    [InlineData(true, false, "")]
    [InlineData(false, false, "")]
    public void Other_errors_end_at_once_and_give_the_screen_back_even_if_the_callback_throws(
        bool isFatal, bool showsPopups, string popup)
    {
        // Two silent retries are allowed, yet the count of tries stays at 1: this kind of error is
        // not retried.
        var settings = new BaseBackendRequestSettings(
            2, true, true, shouldShowFatalPopup: showsPopups, shouldShowSoftExceptionPopup: showsPopups);
        var callback = new BaseRequestCallback(errorAction: _ => throw new FormatException());
        Bus.SendBackendMessage(callback, settings, new RequestCityMapServiceUpdate());

        // The callback's exception comes out at the one who reports the error. The popup and the
        // release of the screen must not depend on the callback returning normally.
        Assert.Throws<FormatException>(() =>
            Tries[0].Report.OnError(new ClientExceptionError(new ClientExceptionVO { message = "No.", code = 7 }, isFatal)));
        Host.RunFor(10);

        Assert.Equal((popup, false, 1), (string.Concat(Around.Popups), Around.IsBlocked, Tries.Count));
        Assert.Empty(signals);
    }

    [Fact]
    public void A_batch_that_cannot_be_sent_gives_the_screen_back()
    {
        ((MessageBackendSubscriber)Bus).SubscribeBackend((_, _, _) => throw new FormatException(), ConnectionProviderType.HTTP);

        // The exception reaches the sender. No report will follow for this batch, so the blocker
        // has to be gone by the time the exception arrives.
        Assert.Throws<FormatException>(() => Send(Blocking, new RequestCityMapServiceUpdate()));
        Assert.False(Around.IsBlocked);
    }

    [Fact]
    public void Logout_ends_every_batch_once_wherever_it_stands()
    {
        // Four batches stand at different points at logout: the first has no answer yet, the
        // second waits for its silent retry, the third waits for the player and the fourth has
        // succeeded.
        var running = Send(Blocking, new RequestCityMapServiceUpdate());
        var waiting = Send(Blocking, new RequestCityMapServiceUpdate());
        var parked = Send(new BaseBackendRequestSettings(0, true, true), new RequestCityMapServiceUpdate());
        var done = Send(null, new RequestCityMapServiceUpdate());
        Tries[1].Report.OnError(TimeOut);
        Tries[2].Report.OnError(TimeOut);
        Tries[3].Report.OnSuccess();
        // Puts the blocker up whatever the batches did to it, so that a false IsBlocked at the end
        // means it was taken down after this point.
        Around.Show();

        LogOut();
        // A late report, a press on retry and the passing of time could each revive a dead batch.
        // None may add a second end or a fifth try.
        Tries[0].Report.OnError(TimeOut);
        PressRetry();
        Host.RunFor(10);

        // The text is the error alone, even for the batch that waited for its retry: "retry 1" is
        // noted when a retry goes out, not when it is planned.
        Assert.All([running, waiting, parked], outcome => Assert.Equal(nameof(NoSessionError), outcome.ToString()));
        Assert.Equal(("success", 4, false), (done.ToString(), Tries.Count, Around.IsBlocked));
        Assert.Empty(Around.Popups);
    }

    [Fact]
    public void Queued_requests_leave_together_a_second_after_the_last_but_never_into_the_next_session()
    {
        var batcher = new RequestBatcher(Bus);
        // Still queued at logout, so it must be missing from the one batch that leaves later.
        batcher.QueueRequest(new RequestTradeServiceAcceptPlayerTrade(9));
        LogOut();
        var requests = Enumerable.Range(1, 3).Select(id => new RequestTradeServiceAcceptPlayerTrade(id)).ToArray<ServerRequest>();
        foreach (var request in requests)
        {
            batcher.QueueRequest(request);
            // Each new request starts the wait of one second afresh. After three rounds 2.7
            // seconds have passed since the first request, but only 0.9 since the last, so nothing
            // has left; 0.2 more is enough.
            Host.RunFor(0.9);
        }

        Assert.Empty(Tries);
        Host.RunFor(0.2);
        Assert.Equal(requests, Tries.Single().Requests);
        Tries.Single().Report.OnSuccess();
    }

    [Fact]
    public void A_destroyed_component_hears_nothing()
    {
        var listener = new Node("Listener").Add<Listener>();
        var callback = new BaseRequestCallback(listener);

        callback.OnSuccess();
        listener.DestroyNow();
        callback.OnSuccess();
        callback.OnError(TimeOut);

        // Only the call made before DestroyNow counts; the success and the error after it are
        // swallowed.
        Assert.Equal(1, listener.Calls);
    }

    /// <summary>
    /// Tries are 5 seconds apart, starting at 0. Two retries end at second 10 with the error. With
    /// -1 there is no limit, and 22 seconds hold the retries at 5, 10, 15 and 20. Without
    /// permission to retry, the first error is the end.
    /// </summary>
    [Theory]
    [InlineData(2, true, "retry 1, retry 2, TimeOutError")]
    [InlineData(2, false, "TimeOutError")]
    [InlineData(-1, true, "retry 1, retry 2, retry 3, retry 4")]
    public void The_bare_manager_retries_at_even_intervals(int retries, bool mayRetry, string expected)
    {
        var outcome = new Outcome();

        new FailingDownload(outcome, retries).StartSending(mayRetry);
        Host.RunFor(22);

        Assert.Equal(expected, outcome.ToString());
    }

    private sealed class FailingDownload(Outcome outcome, int retries) : BareboneServerRequestManager(outcome, retries, 5)
    {
        /// <summary>
        /// Fails within the call itself, so the time between tries is the manager's interval alone.
        /// </summary>
        protected override void SendRequest(IRequestCallback callback) => callback.OnError(TimeOut);
    }

    private sealed class Listener : Component, IRequestCallback
    {
        public int Calls { get; private set; }

        public void OnSuccess() => Calls++;

        public void OnError(IError error) => Calls++;
    }
}
