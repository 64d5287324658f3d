using System.Text.Json;
using System.Text.Json.Nodes;
using Tessary.World.Accounts;
using Tessary.World.Hosting;
using Tessary.World.Push;
using Tessary.World.Storage;

namespace Tessary.World.Game;

/// <summary>
/// Answers signed batches of requests. Each request is carried out completely or not at all. If a client repeats a request that
/// has changed something or was refused, the request is not carried out again. Instead, the client gets the same answer from
/// <see cref="AnswerStore"/>, and the current state of the city if necessary. Changes that other players cause wait in
/// <see cref="WaitingNews"/> for the client's next request.
/// </summary>
internal sealed class GameServer(Database database, Sessions sessions, CityStore cities, Realm realm, PushChannel push)
{
    private const int MaxRequestsPerBatch = 500;

    private readonly DocumentStore documents = new(database);
    private readonly AnswerStore answers = new(database);
    private readonly WaitingNews waiting = new(push, database);
    private readonly Lock publishing = new();

    public Action<Turn, ServerRequest>? CarriedOut { get; init; }

    /// <summary>Whether any client has received a complete city since the world was started.</summary>
    public bool HasShownCity { get; private set; }

    public Exchange Receive(string gate, string? sid, string? csrfToken, byte[] body)
    {
        var batch = ServerRequestReader.Read(body.AsSpan(Math.Min(body.Length, RequestSignature.USED_HASH_LENGTH)));
        return new Exchange(AnswerOrRefuse) { Batch = batch ?? [] };

        Reply AnswerOrRefuse()
        {
            try
            {
                var prepared = Prepare(gate, sid, batch ?? []);
                return Publishing(news => Answer(prepared, news));
            }
            catch (DiskFullException full) when (batch is [.., var last])
            {
                // Nothing of the batch was saved. The client gets a single refusal for all its requests.
                return database.Transact(() =>
                {
                    var session = sessions.FindGameSession(gate, sid)!;
                    return new Reply(Batches.Join(
                        [Batches.Write(last.RequestId, Refusal(full)), WriteCorrection(session, last.RequestId)]));
                });
            }
        }

        Reply Answer(Dictionary<ServerRequest, object?> prepared, List<News> news)
        {
            if (sessions.FindGameSession(gate, sid) is not { } session)
            {
                var redirect = new RedirectVO { url = realm.Addresses.Root, message = "Your session has ended." };
                return Batches.Instead(new ResponseExceptionServiceRedirect { ResponseData = redirect }, batch);
            }

            if (!Secrets.Matches(csrfToken, session.CsrfDigest)
                || !RequestSignature.TryVerify(body, csrfToken!, RequestSignature.ConfiguredSecret, out _)
                || batch is not { Count: <= MaxRequestsPerBatch })
                return Batches.Exception(NotUnderstood("It is damaged or wrongly signed.").As<GameExceptionVO>(), batch);

            return new Reply(Batches.Join([.. batch.SelectMany(
                received => AnswerOne(new Call(session, sid!, received, prepared), news))]));
        }
    }

    /// <summary>
    /// Changes all cities of a player without a request from the player. Connected clients of the player are told of the changes.
    /// </summary>
    public void Change(int playerId, Action<Turn> act) => Publishing(news =>
    {
        foreach (var world in cities.WorldsOf(playerId))
            Visit(playerId, world, act, news);
        return news;
    });

    /// <summary>
    /// Handles a frame that a client has sent over the push channel, to reconnect or to use the chat. If the disk is too full for
    /// a message, its sender is told so.
    /// </summary>
    public void Hear(GameSession session, Frame frame)
    {
        try
        {
            Publishing(news => Hear(session, frame, news));
        }
        catch (DiskFullException full)
        {
            if (frame.Command == "SEND")
                push.Send(other => other.Id == session.Id, ServerResponseWriter.Write(Refusal(full)));
        }
    }

    /// <summary>Tells all players who are online what has changed by the passing of time.</summary>
    public void PassTime()
    {
        foreach (var (playerId, world) in push.Listeners)
        {
            try
            {
                Publishing(news =>
                {
                    // The client cannot use news until it shows the player's city. During the tutorial, the client shows a city
                    // of its own, which is unknown to this world.
                    if (cities.Load(playerId, world) is { } city
                        && City.Read(city) is { IsEntered: true, IsTutorialPending: false })
                        Visit(playerId, world, PostStartupService.PassTime, news);
                    return news;
                });
            }
            catch (DiskFullException)
            {
                // Nothing is lost, because the next call tries again. Players are told that the disk is full when they send a
                // request.
            }
        }
    }

    private static JsonObject? ReadObject(string text)
    {
        try
        {
            return JsonNode.Parse(text) as JsonObject;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    private static RefusalException NotUnderstood(string why) => new("Request not understood", $"The request was refused. {why}");

    private static List<ServerResponse> Refusal(RefusalException refusal) =>
        [new ResponseExceptionServiceException { ResponseData = refusal.Record }];

    private List<News> Hear(GameSession session, Frame frame, List<News> news)
    {
        if (cities.Load(session.PlayerId, session.World) is not { } saved
            || City.Read(saved) is not { IsTutorialPending: false } city)
            return news;

        if (frame.Command is "CONNECT" or "STOMP")
        {
            if (city.IsEntered)
                waiting.MarkReconnected(session);
            return news;
        }

        Visit(
            session.PlayerId, session.World,
            turn =>
            {
                if (frame.Command == "SUBSCRIBE")
                    Chat.Greet(turn);
                else if (frame.Headers.TryGetValue(PluginFrame.PluginHeader, out var plugin)
                    && ReadObject(frame.Body) is { } body)
                    Chat.Receive(turn, new PluginFrame(
                        plugin, frame.Headers.GetValueOrDefault(PluginFrame.MethodHeader, ""),
                        frame.Headers.GetValueOrDefault(PluginFrame.TopicHeader, ""), body));
            },
            news);
        return news;
    }

    // Does some work in a transaction, and sends the resulting news once the transaction is committed. The lock keeps news in the
    // order of the changes.
    private T Publishing<T>(Func<List<News>, T> work)
    {
        using var order = publishing.EnterScope();
        var news = new List<News>();
        var heardAt = realm.HeardAt;
        T result;
        try
        {
            result = database.Transact(() => work(news));
        }
        catch
        {
            // Nothing was saved, so nobody was told of any changes either.
            realm.HeardAt = heardAt;
            throw;
        }

        foreach (var (receivers, frame) in news)
        {
            if (frame is null)
                waiting.Announce(receivers);
            else
                push.SendFrame(receivers, frame);
        }

        return result;
    }

    /// <summary>
    /// Does the slow work for all requests of a batch outside the transaction, so that other players are answered meanwhile.
    /// </summary>
    private Dictionary<ServerRequest, object?> Prepare(string gate, string? sid, List<ReceivedRequest> batch)
    {
        List<ServerRequest> requests = [.. from received in batch
                                           let request = received.Request
                                           where Dispatcher.HasPreparation(request)
                                           select request];
        if (requests.Count is 0 or > MaxRequestsPerBatch)
            return [];
        var account = database.Transact(
            () => sessions.FindGameSession(gate, sid) is { } session ? realm.Accounts.Get(session.PlayerId) : null);
        return account is null ? []
            : requests.Distinct().ToDictionary(request => request, request => Dispatcher.Prepare(account, request));
    }

    private ReadOnlyMemory<byte>[] AnswerOne(Call call, List<News> news)
    {
        var session = call.Session;
        var received = call.Received;

        // Answers to reports (see `Reports`) never contain news. The client ignores these answers during the tutorial, so the
        // news would be lost.
        var isRead = received.Request is not { } request || !Reports.Requests.Contains(request.GetType());
        var missed = isRead ? waiting.Take(session) : Missed.Nothing;
        return answers.Recall(session, received.RequestId) is { } earlier
            ? AnswerAgain(session, received, earlier, missed)
            : CarryOut(call, missed, news);
    }

    private ReadOnlyMemory<byte>[] AnswerAgain(GameSession session, ReceivedRequest received, Answer earlier, Missed missed)
    {
        var id = received.RequestId;
        if (!missed.IsNothing)
        {
            earlier = earlier with
            {
                Responses = Batches.Join([earlier.Responses, Batches.Write(id, missed.News)]).ToArray(),
                ConcernsCity = true,
            };
            answers.Remember(session, id, earlier);
        }

        var again = earlier.Method == received.ServiceMethod.ToString()
            ? earlier.Responses
            : Batches.Write(id, Refusal(NotUnderstood("Its id was used before.")));
        return [again, WriteCorrection(session, id, earlier.ConcernsCity)];
    }

    private ReadOnlyMemory<byte>[] CarryOut(Call call, Missed missed, List<News> news)
    {
        var session = call.Session;
        var received = call.Received;
        var id = received.RequestId;
        var method = received.ServiceMethod.ToString();
        var round = NewRound(session.World);
        var turn = round.TurnOf(session.PlayerId);
        turn.Sid = call.Sid;
        try
        {
            var rowsBefore = database.Changes;
            database.Attempt(() =>
            {
                var request = received.Request ?? throw NotUnderstood(received.Problem!);
                if (request.AgreedPremium is { } agreed)
                    turn.City.AgreedPremium = agreed;
                Dispatcher.Dispatch(turn, request, call.Prepared);
                Settle(round, turn);
            });

            // `turn.HasActed` tells whether the request has changed the player's own city, and `wroteRows` whether it has changed
            // anything else. In both cases, the answer is kept. If the client repeats the request, it gets the same answer, and
            // nothing is changed a second time.
            var wroteRows = database.Changes != rowsBefore;
            var changes = Save(round, turn, session.Id, news);
            CarriedOut?.Invoke(turn, received.Request!);
            if (turn.TellsEverything)
            {
                missed = Missed.Nothing;
                HasShownCity = true;
            }
            var answer = Batches.Write(id, [.. missed.News, .. turn.Responses]);

            // The client is told of each change only once. So an answer that tells of changes is kept in case it gets lost. An
            // answer with the whole city is never kept, because a repeated request must get the latest state.
            var isNews = !missed.IsNothing || turn.HasMissed || (turn.HasChanged && changes.Count > 0);
            if (!turn.TellsEverything && (isNews || wroteRows || turn.HasActed))
                answers.Remember(session, id, new Answer(method, answer, turn.HasOpenedCity || missed.IsBack));
            return [answer, missed.IsBack ? WriteCorrection(session, id) : Batches.Write(id, changes)];
        }
        catch (RefusalException refusal)
        {
            var concernsCity = turn.HasOpenedCity || !missed.IsNothing;
            var answer = Batches.Write(id, [.. missed.News, .. Refusal(refusal)]);
            answers.Remember(session, id, new Answer(method, answer, concernsCity));
            return [answer, WriteCorrection(session, id, concernsCity)];
        }
    }

    /// <summary>
    /// The whole state of the city and the lists that others can change, to correct the client. The client applies the effects of
    /// a request before it gets the answer, and keeps them even if the request is refused.
    /// </summary>
    private byte[] WriteCorrection(GameSession session, int requestId, bool concernsCity = true)
    {
        if (!concernsCity)
            return Batches.Write(requestId, []);
        var turn = NewRound(session.World).TurnOf(session.PlayerId);
        turn.NeedsLists = true;
        return Batches.Write(requestId, [.. Changes.Everything(turn), .. Changes.ListsFor(turn)]);
    }

    private void Visit(int playerId, string world, Action<Turn> act, List<News> news)
    {
        var round = NewRound(world);
        var turn = round.TurnOf(playerId);
        act(turn);
        Settle(round, turn);
        Save(round, turn, bySession: null, news);
    }

    private Round NewRound(string world) => new(realm, cities, documents, world);

    private static Predicate<GameSession> SessionsOf(Turn turn, long? except = null) =>
        session => session.PlayerId == turn.PlayerId && session.World == turn.World && session.Id != except;

    private void Settle(Round round, Turn asking)
    {
        // Opens the cities of all other players whom the request concerns, if they are online. A player is told of changes to
        // shared documents only if the city is open.
        foreach (var turn in round.Turns.Where(turn => turn != asking && push.HasReceiver(SessionsOf(turn))).ToList())
            _ = turn.City;
        round.Settle(asking);
    }

    /// <summary>
    /// Saves the city of the player who has sent the request, and adds the messages for other clients to
    /// <paramref name="news"/>.
    /// </summary>
    /// <param name="bySession">The session that waits for the answer. Null if there is no request to answer.</param>
    /// <returns>The changes that must be sent together with the answer, because the answer does not contain them.</returns>
    private List<ServerResponse> Save(Round round, Turn asking, long? bySession, List<News> news)
    {
        round.Save(asking);
        news.AddRange(round.Frames.Select(each => new News(
            session => each.Players.Contains(session.PlayerId) && session.World == round.World, each.Frame)));
        foreach (var turn in round.Turns.ToList())
            Tell(round, turn, turn == asking ? bySession : null, news);
        return bySession is not null && asking.HasOpenedCity ? CompleteAnswer(asking) : [];
    }

    /// <summary>
    /// Tells a player what has changed. The client that has sent the request gets the changes with the answer. The player's other
    /// clients get them as news. If the player has no connected client, the changes are kept until the player returns.
    /// </summary>
    /// <param name="answered">The session of the client that has sent the request. Null if this player has not sent it.</param>
    private void Tell(Round round, Turn turn, long? answered, List<News> news)
    {
        var others = SessionsOf(turn, except: answered);
        var receivers = push.SessionsOf(others);
        if (answered is null && receivers.Count == 0)
        {
            if (Locals.IsLocal(turn.PlayerId))
                return;
            round.NoteMissed(turn);
            waiting.Add(sessions.Of(turn.PlayerId, turn.World), turn.Responses);
            return;
        }

        round.NoteHeard(turn);
        if (receivers.Count == 0 || NewsOf(turn, isAnswered: answered is not null) is not { Count: > 0 } told)
            return;
        waiting.Add(receivers, told);
        news.Add(new News(others));
    }

    // Returns the changes to tell a player's clients. If `isAnswered` is true, the answer to the request already contains
    // `turn.Responses`.
    private static List<ServerResponse> NewsOf(Turn turn, bool isAnswered)
    {
        List<ServerResponse> sent = isAnswered ? [] : turn.Responses;
        return turn.HasOpenedCity && (turn.HasChanged || sent.Count > 0) ? [.. sent, .. Changes.Since(turn)] : [];
    }

    private static List<ServerResponse> CompleteAnswer(Turn asking)
    {
        if (asking.State is not null || asking.HasMissed)
            asking.Responses.AddRange(Changes.GainsOf(asking));
        if (asking.HasChanged)
            asking.Responses.AddRange(Changes.ListsFor(asking));
        return Changes.Untold(asking);
    }

    private sealed record Call(
        GameSession Session, string Sid, ReceivedRequest Received, Dictionary<ServerRequest, object?> Prepared);

    /// <summary>
    /// A frame to send to some sessions. Without a frame, their clients are asked to fetch the news that is waiting for them.
    /// </summary>
    private sealed record News(Predicate<GameSession> Receivers, PluginFrame? Frame = null);
}
