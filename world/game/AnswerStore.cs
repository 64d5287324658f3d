using Tessary.World.Accounts;
using Tessary.World.Storage;

namespace Tessary.World.Game;

/// <summary>The answer to a request, kept in case the client repeats the request.</summary>
/// <param name="Method">The service and the method of the request.</param>
/// <param name="ConcernsCity">Whether the client also gets the whole state of the city when it repeats the request.</param>
internal sealed record Answer(string Method, byte[] Responses, bool ConcernsCity);

/// <summary>Keeps the answers of each session by the ids of its requests.</summary>
internal sealed class AnswerStore(Database database)
{
    /// <summary>
    /// How many answers are kept for each session. That is enough, because a client repeats only its latest requests.
    /// </summary>
    private const int KeptPerSession = 300;

    public Answer? Recall(GameSession session, int requestId) => database.Single(
        "SELECT method, responses, concerns_city FROM answers WHERE session_id = $1 AND request_id = $2",
        row => new Answer(row.GetString(0), row.GetFieldValue<byte[]>(1), row.GetBoolean(2)), session.Id, requestId);

    public void Remember(GameSession session, int requestId, Answer answer)
    {
        database.Execute(
            "INSERT OR REPLACE INTO answers (session_id, request_id, method, responses, concerns_city) VALUES ($1, $2, $3, $4, $5)",
            session.Id, requestId, answer.Method, answer.Responses, answer.ConcernsCity);
        database.Execute(
            """
            DELETE FROM answers WHERE session_id = $1 AND request_id <=
                (SELECT request_id FROM answers WHERE session_id = $1 ORDER BY request_id DESC LIMIT 1 OFFSET $2)
            """,
            session.Id, KeptPerSession);
    }
}
