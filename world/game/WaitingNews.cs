using Tessary.World.Accounts;
using Tessary.World.Push;
using Tessary.World.Storage;

namespace Tessary.World.Game;

/// <summary>News that a client has not received yet.</summary>
/// <param name="IsBack">Whether the client has lost its connection for a while, and has to be told everything.</param>
internal sealed record Missed(List<ServerResponse> News, bool IsBack)
{
    public static readonly Missed Nothing = new([], false);

    public bool IsNothing => News.Count == 0 && !IsBack;
}

/// <summary>
/// Keeps news in the database until the client's next request. The answer to that request contains the news. Apart from chat
/// messages, the socket only tells the client to send a request. If it carried news too, old data could arrive after newer data.
/// </summary>
internal sealed class WaitingNews(PushChannel push, Database database)
{
    // Makes the client send its cheapest request, which asks for the culture of the city.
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

        // The socket of a session that has ended may still be open. Nothing is added for such a session.
        foreach (var session in receivers)
            database.Execute("INSERT INTO news SELECT id, $2 FROM game_sessions WHERE id = $1", session.Id, written);
    }

    /// <summary>Makes clients fetch their news. Must be called after the news is saved.</summary>
    public void Announce(Predicate<GameSession> receivers) => push.Send(receivers, Call);

    /// <summary>
    /// Makes a client that has reconnected fetch the whole state of its city, because it may have missed changes.
    /// </summary>
    public void MarkReconnected(GameSession back)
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
