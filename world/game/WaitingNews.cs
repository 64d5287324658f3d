using Tessary.World.Accounts;
using Tessary.World.Push;
using Tessary.World.Storage;

namespace Tessary.World.Game;

/// <summary>What a client has yet to hear.</summary>
/// <param name="IsBack">Its line was dead for a while, so it has to be told everything.</param>
internal sealed record Missed(List<ServerResponse> News, bool IsBack)
{
    public static readonly Missed Nothing = new([], false);

    public bool IsNothing => News.Count == 0 && !IsBack;
}

/// <summary>
/// Keeps news until the client asks for something. The socket only calls for that: with two ways to the client, old totals could
/// come last.
/// </summary>
internal sealed class WaitingNews(PushChannel push, DocumentStore documents)
{
    private const string Unsaid = "UnsaidToPlayer";

    // Makes the client ask for its culture, the least that it can be made to ask for.
    private static readonly byte[] Call = ServerResponseWriter.Write(
    [
        new ResponseCallbackServiceCall
        {
            ResponseData = new CallbackVO { service = "NeighbourlyHelpService", method = "updateEntityCultureEffect" },
        },
    ]);

    private readonly Dictionary<long, List<ServerResponse>> news = [];
    private readonly HashSet<long> returned = [];

    public void Add(Predicate<GameSession> receivers, List<ServerResponse> responses)
    {
        foreach (var session in push.SessionsOf(receivers))
        {
            news.TryAdd(session.Id, []);
            news[session.Id].AddRange(responses);
        }

        push.Send(receivers, Call);
    }

    /// <summary>Keeps what a player who cannot be reached is told only once, until their client asks for something or starts anew.</summary>
    public void Keep(Turn turn)
    {
        if (turn.Responses.Count == 0)
            return;
        var kept = documents.Load(turn.World, Unsaid, turn.PlayerId) ?? [];
        documents.Save(
            turn.World, Unsaid, turn.PlayerId, Batches.Join([kept, ServerResponseWriter.Write(turn.Responses)]).ToArray());
    }

    /// <summary>The client may have missed what was sent into a dead line.</summary>
    public void Return(GameSession back)
    {
        returned.Add(back.Id);
        push.Send(session => session.Id == back.Id, Call);
    }

    public Missed Take(GameSession session)
    {
        var isBack = returned.Remove(session.Id);
        List<ServerResponse> all = news.Remove(session.Id, out var waited) ? waited : [];
        if (documents.Load(session.World, Unsaid, session.PlayerId) is { } unsaid)
        {
            all.InsertRange(0, new JsonServerResponsesConverter().CreateResponses(unsaid)!.OfType<ServerResponse>());
            documents.Save(session.World, Unsaid, session.PlayerId, null);
        }

        return new Missed(all, isBack);
    }
}
