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
/// Keeps news until the client asks for something, as safely as the city it tells of. The socket only calls for that: with two
/// ways to the client, old totals could come last.
/// </summary>
internal sealed class WaitingNews(PushChannel push, Database database)
{
    // Makes the client ask for its culture, the least that it can be made to ask for.
    private static readonly byte[] Call = ServerResponseWriter.Write(
    [
        new ResponseCallbackServiceCall
        {
            ResponseData = new CallbackVO { service = "NeighbourlyHelpService", method = "updateEntityCultureEffect" },
        },
    ]);

    private readonly HashSet<long> returned = [];

    public void Add(List<GameSession> receivers, List<ServerResponse> responses)
    {
        if (receivers.Count == 0 || responses.Count == 0)
            return;
        var written = ServerResponseWriter.Write(responses);

        // A socket may outlive its session.
        foreach (var session in receivers)
            database.Execute("INSERT INTO news SELECT id, $2 FROM game_sessions WHERE id = $1", session.Id, written);
    }

    /// <summary>Has clients ask for what was added, once that is saved.</summary>
    public void Announce(Predicate<GameSession> receivers) => push.Send(receivers, Call);

    /// <summary>The client may have missed what was sent into a dead line.</summary>
    public void Return(GameSession back)
    {
        returned.Add(back.Id);
        Announce(session => session.Id == back.Id);
    }

    public Missed Take(GameSession session)
    {
        var isBack = returned.Remove(session.Id);
        var news = database.All(
            "SELECT responses FROM news WHERE session_id = $1 ORDER BY rowid", row => row.GetFieldValue<byte[]>(0), session.Id);
        if (news.Count > 0)
            database.Execute("DELETE FROM news WHERE session_id = $1", session.Id);
        return new Missed([.. news.SelectMany(Read)], isBack);
    }

    private static IEnumerable<ServerResponse> Read(byte[] responses) =>
        new JsonServerResponsesConverter().CreateResponses(responses)!.OfType<ServerResponse>();
}
