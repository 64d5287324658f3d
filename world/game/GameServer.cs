using Tessary.World.Accounts;
using Tessary.World.Hosting;
using Tessary.World.Push;
using Tessary.World.Rules;
using Tessary.World.State;
using Tessary.World.Storage;

namespace Tessary.World.Game;

/// <summary>
/// Answers signed batches. Each request is carried out whole or not at all, and at most once: whatever changed something or was
/// refused is remembered with its session, and a repetition gets the same answer followed by the city as it is now.
/// </summary>
internal sealed class GameServer(Database database, Sessions sessions, CityStore cities, Realm realm, PushChannel push)
{
    private const int MaxRequestsPerBatch = 500;

    public Exchange Receive(string world, string? sid, string? csrfToken, byte[] body)
    {
        var batch = ServerRequestReader.Read(body.AsSpan(Math.Min(body.Length, RequestSignature.USED_HASH_LENGTH)));
        return new Exchange(() => Publishing(Answer)) { Batch = batch ?? [] };

        Reply Answer(List<News> news)
        {
            if (sessions.FindGameSession(world, sid) is not { } session)
            {
                var redirect = new RedirectVO { url = realm.Addresses.Root, message = "Your session has ended." };
                return Batches.Instead(new ResponseExceptionServiceRedirect { ResponseData = redirect }, batch);
            }

            if (!Secrets.Matches(csrfToken, session.CsrfDigest)
                || !RequestSignature.TryVerify(body, csrfToken!, RequestSignature.ConfiguredSecret, out _)
                || batch is not { Count: <= MaxRequestsPerBatch })
                return Batches.Exception(NotUnderstood("It is damaged or wrongly signed.").As<GameExceptionVO>(), batch);

            return new Reply(Batches.Join([.. batch.SelectMany(request => AnswerOne(session, sid!, request, news))]));
        }
    }

    /// <summary>Changes every city of a player from outside any request, and tells the player's sockets.</summary>
    public void Change(int playerId, Action<City> change) => Publishing(news =>
    {
        foreach (var world in cities.WorldsOf(playerId))
        {
            var turn = new Turn(realm, playerId, () => cities.Load(playerId, world));
            change(turn.City);
            Save(turn, world, bySession: null, news);
        }

        return news;
    });

    private static RefusalException NotUnderstood(string why) => new("Request not understood", $"The request was refused. {why}");

    private static List<ServerResponse> Refusal(RefusalException refusal) =>
        [new ResponseExceptionServiceException { ResponseData = refusal.As<SoftGameExceptionVO>() }];

    // Sockets hear of a change only once it is safe on disk.
    private T Publishing<T>(Func<List<News>, T> work)
    {
        var news = new List<News>();
        var result = database.Transact(() => work(news));
        foreach (var (receivers, responses) in news)
            push.Send(receivers, ServerResponseWriter.Write(responses));
        return result;
    }

    private ReadOnlyMemory<byte>[] AnswerOne(GameSession session, string sid, ReceivedRequest received, List<News> news)
    {
        var (id, method) = (received.RequestId, received.ServiceMethod.ToString());
        Turn Begin() => new(realm, session.PlayerId, () => cities.Load(session.PlayerId, session.World)) { Sid = sid };

        // The client books ahead and takes a refusal for a success, so only the whole truth puts it right.
        byte[] Truth(bool concernsCity) => Batches.Write(id, concernsCity ? Changes.Everything(Begin()) : []);

        if (Recall(session, id) is { } earlier)
        {
            var again = earlier.Method == method
                ? earlier.Responses
                : Batches.Write(id, Refusal(NotUnderstood("Its id was used before.")));
            return [again, Truth(earlier.ConcernsCity)];
        }

        var turn = Begin();
        try
        {
            var rowsBefore = database.Changes;
            database.Attempt(() => Dispatcher.Dispatch(turn, received.Request ?? throw NotUnderstood(received.Problem!)));
            var wroteRows = database.Changes != rowsBefore;
            var changes = Save(turn, session.World, session.Id, news);
            var answer = Batches.Write(id, turn.Responses);

            // What the mere passing of time has changed is told only once, too, and would be lost with this reply.
            if (wroteRows || turn.HasActed || (turn.HasChanged && changes.Count > 0))
                Remember(session, id, new Answered(method, answer, turn.HasOpenedCity));
            return [answer, Batches.Write(id, changes)];
        }
        catch (RefusalException refusal)
        {
            var answer = Batches.Write(id, Refusal(refusal));
            Remember(session, id, new Answered(method, answer, turn.HasOpenedCity));
            return [answer, Truth(turn.HasOpenedCity)];
        }
    }

    /// <summary>Gives what the asking client has yet to be told; the player's other clients get theirs as news.</summary>
    private List<ServerResponse> Save(Turn turn, string world, long? bySession, List<News> news)
    {
        if (!turn.HasOpenedCity)
            return [];
        Timeline.GainKnowledge(turn.City);
        if (turn.Close() is { } state)
        {
            cities.Save(turn.PlayerId, world, state);
            turn.Responses.AddRange(Changes.Troops(turn.Before, turn.City));
            Predicate<GameSession> others = each => each.PlayerId == turn.PlayerId && each.World == world && each.Id != bySession;
            if (push.HasReceiver(others))
                news.Add(new News(others, Changes.Between(turn.Before, turn.City, turn.PlayerId)));
        }

        return Changes.Untold(turn);
    }

    private Answered? Recall(GameSession session, int requestId) => database.Single(
        "SELECT method, responses, concerns_city FROM answers WHERE session_id = $1 AND request_id = $2",
        row => new Answered(row.GetString(0), row.GetFieldValue<byte[]>(1), row.GetBoolean(2)), session.Id, requestId);

    private void Remember(GameSession session, int requestId, Answered answered) => database.Execute(
        "INSERT INTO answers (session_id, request_id, method, responses, concerns_city) VALUES ($1, $2, $3, $4, $5)",
        session.Id, requestId, answered.Method, answered.Responses, answered.ConcernsCity);

    private sealed record Answered(string Method, byte[] Responses, bool ConcernsCity);

    private sealed record News(Predicate<GameSession> Receivers, List<ServerResponse> Responses);
}
