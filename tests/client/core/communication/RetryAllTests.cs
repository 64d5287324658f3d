/*
 * Tests the popup that resends failed batches at the player's wish. With no silent retries, one
 * time-out parks a batch and opens the popup; PressRetry then sends the parked batches again, each
 * as a new entry at the end of Tries. The tests therefore follow a batch by its index there: with
 * two batches, 0 and 1 are the first sendings and 2 and 3 the resent ones.
 */
using Tessary.Api;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Communication.Errors;

namespace Tessary.Client.Tests.Core.Communication;

public sealed class RetryAllTests : CommunicationFixture
{
    private static readonly IError TimeOut = new TimeOutError("");
    private static readonly IBackendRequestSettings NoSilentRetries = new BaseBackendRequestSettings(0, true, true);

    public RetryAllTests() => InterceptTries();

    [Fact]
    public void One_press_resends_every_failed_batch_once()
    {
        var (first, second) = FailSideBySide();

        PressRetry();
        // The second press comes while the resent batches are still on their way and must add
        // nothing: two first sendings and two resent ones make 4.
        PressRetry();
        Assert.Equal((4, true), (Tries.Count, Around.IsBlocked));
        Tries[2].Report.OnSuccess();
        Tries[3].Report.OnSuccess();

        Assert.Equal(("success", "success"), (first.ToString(), second.ToString()));
        Assert.Equal((false, false), (Around.IsBlocked, Around.IsRetryPopupOpen));
    }

    [Fact]
    public void Retry_still_works_after_one_resent_batch_timed_out_and_another_failed_for_good()
    {
        var (first, second) = FailSideBySide();
        PressRetry();

        // The time-out parks the first batch again, while the response code error ends the second.
        // The next press therefore sends one batch only, as Tries[4].
        Tries[2].Report.OnError(TimeOut);
        Tries[3].Report.OnError(new InvalidServerResponseCodeError(500));
        Assert.True(Around.IsRetryPopupOpen);
        PressRetry();
        Tries[4].Report.OnSuccess();

        Assert.Equal(("success", nameof(InvalidServerResponseCodeError), 5), (first.ToString(), second.ToString(), Tries.Count));
    }

    [Fact]
    public void What_failed_meanwhile_is_resent_unasked_once_the_rest_succeeded()
    {
        Fail();
        PressRetry();
        // Fails as Tries[2] while the resent Tries[1] is still running. It waits for that one, and
        // its success sends it again as Tries[3] without a press.
        Fail();

        Tries[1].Report.OnSuccess();

        Assert.Equal(Tries[2].Requests, Tries[3].Requests);
        Assert.False(Around.IsRetryPopupOpen);
    }

    [Fact]
    public void Nothing_overtakes_what_waits_for_the_player()
    {
        Fail();
        var younger = Send(NoSilentRetries, new RequestCityResourcesServiceGetResources());
        // Sending a new batch first sends the parked one again, so Tries holds the older batch
        // twice and then the younger. The order in which the player acted is kept.
        Assert.Equal([Tries[0].Requests, Tries[0].Requests, Tries[2].Requests], Tries.Select(each => each.Requests));

        // The older one is lost again, and so the transport gives up the younger one.
        Tries[1].Report.OnError(TimeOut);
        // A batch that the transport gave up is parked like one that timed out, and the next press
        // sends both, the older first.
        Tries[2].Report.OnError(new NotSentError());
        Assert.Equal((3, true), (Tries.Count, Around.IsRetryPopupOpen));

        PressRetry();
        Assert.Equal([Tries[0].Requests, Tries[2].Requests], Tries[3..].Select(each => each.Requests));
        Tries[3].Report.OnSuccess();
        Tries[4].Report.OnSuccess();
        Assert.Equal("success", younger.ToString());
    }

    [Fact]
    public void A_batch_that_fails_inside_its_restart_is_not_lost()
    {
        var outcome = new Outcome();
        // The backend answers inside the sending call. The first press thus fails before the
        // restart has returned, and the batch must be parked again for the second press to find
        // it.
        var isUp = false;
        ((MessageBackendSubscriber)Bus).SubscribeBackend(
            (_, report, _) => (isUp ? report.OnSuccess : new Action(() => report.OnError(TimeOut)))(),
            ConnectionProviderType.HTTP);
        Bus.SendBackendMessage(outcome, new BaseBackendRequestSettings(0, true, true), new RequestCityMapServiceUpdate());

        PressRetry();
        isUp = true;
        PressRetry();

        Assert.Equal("success", outcome.ToString());
    }

    [Fact]
    public void Without_a_network_the_popup_returns_after_a_second()
    {
        Fail();
        Around.HasNetworkConnection = false;

        // Without a network nothing is sent: the blocker stays up for a second, then the popup
        // returns and the count of tries is still 1.
        PressRetry();
        Host.RunFor(0.9);
        Assert.Equal((true, false), (Around.IsBlocked, Around.IsRetryPopupOpen));
        Host.RunFor(0.2);
        Assert.Equal((false, true, 1), (Around.IsBlocked, Around.IsRetryPopupOpen, Tries.Count));

        Around.HasNetworkConnection = true;
        PressRetry();
        Assert.Equal(2, Tries.Count);
    }

    [Fact]
    public void A_logout_during_retry_all_leaves_retry_working_for_the_next_session()
    {
        Fail();
        PressRetry();

        // The resent batch is still unanswered here. If retry-all counted as running after the
        // logout, the press in the next session would send nothing and the count would stop at 3.
        LogOut();
        Assert.Equal((false, false), (Around.IsBlocked, Around.IsRetryPopupOpen));
        Fail();
        PressRetry();

        Assert.Equal(4, Tries.Count);
        Assert.Equal(Tries[2].Requests, Tries[3].Requests);
    }

    [Fact]
    public void The_tutorial_is_not_interrupted()
    {
        Around.IsScriptActive = true;
        Fail();
        Assert.False(Around.IsRetryPopupOpen);

        // An active script holds the popup back only until it is finished; the next failure then
        // opens it.
        Around.IsScriptFinished = true;
        Fail();
        Assert.True(Around.IsRetryPopupOpen);
    }

    private (Outcome First, Outcome Second) FailSideBySide()
    {
        // Both are sent before either fails. Were the first one parked already, sending the second
        // would send it again and shift the indices.
        Outcome first = Send(NoSilentRetries, new RequestCityMapServiceUpdate()),
            second = Send(NoSilentRetries, new RequestCityMapServiceUpdate());
        // ToList makes a copy, so the loop covers just the tries present now.
        Tries.ToList().ForEach(each => each.Report.OnError(TimeOut));
        return (first, second);
    }

    private Outcome Fail()
    {
        var outcome = Send(NoSilentRetries, new RequestCityMapServiceUpdate());
        // The last try is this batch, because parked batches that are sent along go ahead of it.
        Tries[^1].Report.OnError(TimeOut);
        return outcome;
    }
}
