/*
 * Covers what the message bus does with requests and responses on their way: whom it tells, how
 * batches end without a world, and how local answers, repeats, server exceptions and callbacks are
 * treated. Most tests hand responses straight to the bus or the checker and then read the played
 * neighbours, the tracker or the host's log. No server is needed, since nothing here goes over a
 * network.
 */
using Tessary.Api;
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Communication.Errors;

namespace Tessary.Client.Tests.Core.Communication;

public sealed class MessageBusTests : CommunicationFixture
{
    [Fact]
    public void Responses_reach_their_own_class_newest_subscriber_first_and_only_in_a_world()
    {
        var heard = new List<string>();
        Bus.Subscribe<ResponseCityMapServiceReset>(_ => heard.Add("older"));
        // Stands between the other two, so the older one is reached only if the exception does not
        // stop the round.
        Bus.Subscribe<ResponseCityMapServiceReset>(_ => throw new InvalidOperationException());
        Bus.Subscribe<ResponseCityMapServiceReset>(_ => heard.Add("newer"));
        // Subscribing to the base class brings nothing: a response is told only to subscribers of
        // its exact class.
        Bus.Subscribe<ServerResponse>(_ => heard.Add("base"));

        Receive(new ResponseCityMapServiceReset());
        // Without a login the second response is dropped, so each name is heard once and not
        // twice.
        Around.IsLoggedIn = false;
        Receive(new ResponseCityMapServiceReset());

        Assert.Equal(["newer", "older"], heard);
    }

    [Theory]
    [InlineData(false, "Sending message, although backend connection is not yet established")]
    [InlineData(true, "BackendConnection is not initialized")]
    public void A_batch_before_the_world_login_ends_quietly(bool hasTransport, string logged)
    {
        // With false, the && stops before Transport is read, so the container is never asked for
        // it and the bus has no backend. With true, reading it brings in a transport that is not
        // initialized, which leads to the other message.
        Assert.False(hasTransport && Transport.IsInitialized());

        var outcome = Send(
            BaseBackendRequestSettings.LOADING_BLOCKER_REQUEST_SETTINGS,
            new RequestMobileServiceConvertGuest("a@b.c", "hunter2"));

        // The settings ask for the loading blocker, so this also checks that the blocker does not
        // stay up when the batch ends at once. The error is logged once, without a popup, and the
        // password appears neither in the log nor in the breadcrumbs.
        Assert.Equal(nameof(NoSessionError), outcome.ToString());
        Assert.False(Around.IsBlocked);
        Assert.Empty(Around.Popups);
        Assert.StartsWith(logged, Assert.Single(Host.Log.Errors));
        Assert.DoesNotContain(Host.Log.Lines.Concat(Tracker.Breadcrumbs), line => line.Contains("hunter2"));
    }

    [Fact]
    public void The_tutorial_answers_locally_and_each_request_once_though_a_subscriber_sends_meanwhile()
    {
        var faked = new List<string>();
        // The transport must count as initialized for the batch to be taken, but the address is
        // never called, as the tutorial answers instead.
        Transport.Initialize("http://unused.invalid", "csrf", "sid", Locale.en_DK);
        Around.IsActive = true;
        // Answering the first request hands in a response whose subscriber sends a third request,
        // while the batch is still at its first. Refresh is thus faked between update and start,
        // and the batch must still go on with start and not repeat update.
        Around.Faked = request =>
        {
            faked.Add(request.GetServiceMethodName());
            if (request is RequestCityMapServiceUpdate)
                Receive(new ResponseCityMapServiceReset());
        };
        Bus.Subscribe<ResponseCityMapServiceReset>(_ => Bus.SendBackendMessage(new RequestEffectsServiceRefresh()));

        var outcome = Send(null, new RequestCityMapServiceUpdate(), new RequestResearchServiceStart());

        Assert.Equal(["update", "refresh", "start"], faked);
        Assert.Equal("success, success", outcome.ToString());
    }

    [Fact]
    public void Repeats_are_reported_except_those_of_the_start_up_data()
    {
        var checker = Container.Resolve<ICommunicationDuplicationChecker>();
        ServerRequest startup = new RequestStartupServiceGetData(), update = new RequestCityMapServiceUpdate();
        checker.RegisterRequest([startup, update]);

        // None of these is an event: the start-up data may be answered twice, the update has its
        // first answer, and -5 is let through although no request has it.
        foreach (var id in new[] { startup.RequestId, startup.RequestId, update.RequestId, -5 })
            checker.RegisterResponse(new ResponseCityMapServiceReset { RequestId = id });
        // Another class under the same id is not a repeat, as one request may bring several kinds
        // of response.
        checker.RegisterResponse(new ResponseEffectsServiceUpdate { RequestId = update.RequestId });
        Assert.Empty(Tracker.Events);

        // The same class and id for the second time is the repeat that gets reported.
        checker.RegisterResponse(new ResponseCityMapServiceReset { RequestId = update.RequestId });
        checker.RegisterResponse(new ResponseEffectsServiceUpdate { RequestId = -5 });
        // Clear forgets the requests, so the id known a moment ago now has no request to match.
        checker.Clear();
        checker.RegisterResponse(new ResponseCityMapServiceReset { RequestId = update.RequestId });
        Assert.Equal(
            ["ServerResponseWasSentTwice", "ResponseReceivedWithoutMatchingRequest"], Tracker.Events.Select(e => e.Name));
    }

    /// <summary>
    /// The title and message form the popup text. Of these soft codes, 8007 is kept from the
    /// player, and only 9000 is recorded as an error as well. A GameExceptionVO leads to the fatal
    /// popup whatever its title says.
    /// </summary>
    [Theory]
    [InlineData(true, 3000, "No: Not here.", "")]
    [InlineData(true, 8007, "", "")]
    [InlineData(true, 8008, "No: Not here.", "")]
    [InlineData(true, 9000, "No: Not here.", "SoftGameExceptionReceived")]
    [InlineData(false, 3000, "fatal", "")]
    public void Server_exceptions_are_shown_as_their_kind_demands(bool isSoft, int code, string popup, string recorded)
    {
        var signalled = new List<ExceptionVO>();
        Container.Resolve<SoftGameExceptionSignal>().Listen(signalled.Add);
        var exception = isSoft ? new SoftGameExceptionVO() : new GameExceptionVO();
        (exception.title, exception.message, exception.code) = ("No", "Not here.", code);

        Receive(new ResponseExceptionServiceException { ResponseData = exception });

        Assert.Equal((popup, recorded), (string.Concat(Around.Popups), string.Concat(Tracker.ErrorNames)));
        // Every soft exception reaches the signal, even 8007, which shows nothing; the other kind
        // never does.
        Assert.Equal(isSoft ? [exception] : [], signalled);
    }

    /// <summary>
    /// The method name alone picks the known requests, so AnyService is replaced by the service
    /// they belong to. An unknown method is called just as the server named it.
    /// </summary>
    [Theory]
    [InlineData("updateEntityCultureEffect", "CityInformationService.getCulture")]
    [InlineData("requestEventsUpdate", "SeasonalEventsService.requestEventsUpdate")]
    [InlineData("odd", "AnyService.odd")]
    public void The_server_can_have_itself_called(string method, string expected)
    {
        InterceptTries();

        Receive(new ResponseCallbackServiceCall { ResponseData = new CallbackVO { service = "AnyService", method = method } });

        Assert.Equal(expected, Tries.Single().Requests.Single().ServiceMethod.ToString());
    }

    /// <summary>
    /// In the first case the escaped quote does not end the password, and the blank before the
    /// colon is dropped. In the second the text breaks off within the token, which is masked all
    /// the same. Without a request the message just ends.
    /// </summary>
    [Theory]
    [InlineData("""{"password" : "a\"b\\","x":"y"}""", """{"password": "XXXXX","x":"y"}""")]
    [InlineData("""{"mid":"m","csrfToken":"cut of""", "{\"mid\": \"XXXXX\",\"csrfToken\": \"XXXXX\"")]
    [InlineData(null, "")]
    public void Secrets_never_reach_the_log(string? request, string logged) =>
        Assert.Equal($"Request Timed out (> unknown  sec): Request {logged}", new TimeOutError(request).GetLogMessage());
}
