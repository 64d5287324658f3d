using Tessary.Api;
using Tessary.Api.Json;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication.Errors;
using Tessary.Client.Core.Communication.Requests;

namespace Tessary.Client.Core.Communication.Http;

/// <summary>Starts and ends the connection to the game server of a world.</summary>
public interface IBackendConnectionInitializer
{
    /// <summary>Begins a session. Late replies from an earlier session are ignored.</summary>
    /// <param name="backendURL">The world's address followed by "/game/json".</param>
    void Initialize(string backendURL, string csfrToken, string gameSessionId, Locale locale);

    bool IsInitialized();

    /// <summary>
    /// Stops sending and publishing until the next session begins. Callbacks that wait for an answer are called with an error.
    /// They may undo changes in the models, so this method must be called before the models are emptied.
    /// </summary>
    void EndSession();
}

/// <summary>
/// Sends each batch of requests to the game server as one signed POST. Replies are decoded on a worker thread and published on
/// the main thread.
/// </summary>
public sealed class HttpBackendConnection : HttpRequestBase, IBackendConnectionInitializer
{
    // If a later batch is answered first, the earlier batch's answer may be outdated. The earlier batch is then sent again, at
    // most this many times.
    private const int MostRepetitions = 5;

    private readonly JsonServerResponsesConverter responsesConverter = new(WireLog.Instance);
    private readonly BackendMessageReceiver receiver;
    private readonly IFakeBackendService fakeBackendService;
    private readonly ICommunicationDuplicationChecker communicationDuplicationChecker;
    private readonly IBackgroundThreadQueueService backgroundThreadQueueService;
    private Session? session;
    private bool hasSessionEnded;

    public HttpBackendConnection(
        MessageBackendSubscriber bus,
        BackendMessageReceiver receiver,
        IFakeBackendService fakeBackend,
        ICommunicationDuplicationChecker duplicationChecker,
        IBackgroundThreadQueueService worker)
    {
        this.receiver = receiver;
        fakeBackendService = fakeBackend;
        communicationDuplicationChecker = duplicationChecker;
        backgroundThreadQueueService = worker;
        bus.SubscribeBackend(HandleBackendRequest, ConnectionProviderType.HTTP);
    }

    public void Initialize(string backendURL, string csfrToken, string gameSessionId, Locale locale) => session = new Session(
        $"{backendURL}?h={Uri.EscapeDataString(csfrToken)}&lang={locale}",
        gameSessionId,
        new JsonServerRequestConverter(csfrToken));

    public bool IsInitialized() => session is not null;

    public void EndSession()
    {
        // The session ends first, so that the callbacks of abandoned batches can no longer send requests.
        session = null;
        hasSessionEnded = true;
        UnfinishedTraffic.Current.AbandonAll();
    }

    private void HandleBackendRequest(ServerRequest[] requests, IRequestCallback callback, ITimeoutSettings settings)
    {
        if (session is not { } current)
        {
            // After a session, this is no error, because windows may still send requests while they are being closed.
            if (!hasSessionEnded)
                Log.Error($"BackendConnection is not initialized, not able to send requests: {requests.GetDescription()}");
            callback.OnError(new NoSessionError());
            return;
        }

        if (!requests.Any(fakeBackendService.IsEnabled))
        {
            Send(new Batch(current, requests, callback, settings, current.NextNumber()));
            return;
        }

        foreach (var request in requests)
        {
            if (!fakeBackendService.IsEnabled(request))
            {
                Send(new Batch(current, [request], callback, settings, current.NextNumber()));
                continue;
            }

            fakeBackendService.FakeRequest(request);
            callback.OnSuccess();
        }
    }

    // Posts to the same address wait for each other. Log reports get an address of their own, so that the player's actions do not
    // wait for them. The address differs only in its fragment, which is never sent to the server.
    private void Send(Batch batch) => SendRequest(
        batch.Session.RequestConverter.ConvertServerRequest(batch.Requests),
        batch.IsReport ? $"{batch.Session.Url}#reports" : batch.Session.Url,
        batch.Session.Id,
        (post, reply) => OnReply(batch, post, reply),
        batch.Settings);

    private void OnReply(Batch batch, HttpPost post, HttpReply? reply)
    {
        if (EndIfOutdated(batch))
            return;

        if (reply is { IsSuccess: true })
        {
            backgroundThreadQueueService.QueueOnBackgroundThread(
                new ParseJsonBackgroundTask(reply.Body, responsesConverter, responses => OnParsed(batch, responses)));
            return;
        }

        if (!post.WasSent)
        {
            batch.Callback.OnError(new NotSentError());
            return;
        }

        // Leaves the JSON of the requests out of the error, because the JSON may contain passwords.
        IError error = reply is null
            ? new TimeOutError(string.Join<ServerRequest>(", ", batch.Requests), post.Timeout)
            : new InvalidServerResponseCodeError(reply.StatusCode);
        receiver.HandleConnectionError(error);
        batch.Callback.OnError(error);
    }

    private void OnParsed(Batch batch, List<ServerResponse?>? responses)
    {
        if (EndIfOutdated(batch))
            return;

        if (fakeBackendService.IsActive)
        {
            batch.Callback.OnSuccess();
            return;
        }

        if (responses is null)
        {
            batch.Callback.OnError(new InvalidVOInResponseError(typeof(ServerResponse), null));
            return;
        }

        var isEmpty = responses.TrueForAll(response => response is null);

        // The answer to a newer batch was handled first, so this answer may describe an outdated state. The batch is sent again
        // to get the current state. The server does not make the same change twice.
        if (!isEmpty && batch is { IsOvertaken: true, Repetitions: < MostRepetitions })
        {
            Send(batch with { Repetitions = batch.Repetitions + 1, Number = batch.Session.NextNumber() });
            return;
        }

        if (!isEmpty)
            batch.Session.LatestHeard = Math.Max(batch.Session.LatestHeard, batch.Number);
        foreach (var response in responses)
        {
            receiver.Publish(response);
            if (response is not null)
                communicationDuplicationChecker.RegisterResponse(response);

            // A response may end the session. For example, `ResponseExceptionServiceRedirect` makes the client log in again.
            if (EndIfOutdated(batch))
                return;
        }

        batch.Callback.OnSuccess();
    }

    private bool EndIfOutdated(Batch batch)
    {
        if (ReferenceEquals(batch.Session, session))
            return false;
        batch.Callback.OnError(new NoSessionError());
        return true;
    }

    private sealed record Session(string Url, string Id, IServerRequestConverter RequestConverter)
    {
        private int sent;

        /// <summary>The number of the latest batch that was answered with at least one response.</summary>
        public int LatestHeard { get; set; }

        public int NextNumber() => ++sent;
    }

    private sealed record Batch(
        Session Session, ServerRequest[] Requests, IRequestCallback Callback, ITimeoutSettings Settings,
        int Number, int Repetitions = 0)
    {
        /// <summary>Whether the batch contains only reports to the server's log.</summary>
        public bool IsReport => Array.TrueForAll(Requests, request => request.GetServiceName() == "LogService");

        /// <summary>
        /// Whether a later batch was answered first, so that this batch's answer may be outdated. Always false for the start-up
        /// request: its answer takes long, and stays valid even if other answers arrive first.
        /// </summary>
        public bool IsOvertaken =>
            Number < Session.LatestHeard && !Array.Exists(Requests, request => request is RequestStartupServiceGetData);
    }
}
