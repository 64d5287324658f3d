using Microsoft.Data.Sqlite;
using Tessary.World.Content;
using Tessary.World.Storage;

namespace Tessary.World.Accounts;

/// <summary>
/// The login sessions of all accounts. Each account can have several, because clients repeat logins that time out.
/// </summary>
internal sealed class Sessions(Database database)
{
    private const int KeptPerAccount = 8;
    private const string SelectGame = "SELECT id, account_id, world, csrf FROM game_sessions ";

    /// <summary>
    /// The passcode with which a session opens its socket. It is computed from the session id, so it never changes.
    /// </summary>
    public static string PasscodeOf(string sid) => Convert.ToHexStringLower(Secrets.Digest("socket:" + sid));

    public string OpenMarketSession(int playerId)
    {
        var token = Secrets.NewToken();
        database.Execute(
            """
            INSERT INTO market_sessions (token, account_id) VALUES ($1, $2);
            DELETE FROM market_sessions WHERE id IN
                (SELECT id FROM market_sessions WHERE account_id = $2 ORDER BY id DESC LIMIT -1 OFFSET $3)
            """,
            Secrets.Digest(token), playerId, KeptPerAccount);
        return token;
    }

    public int? FindPlayer(string? marketToken) => database.Single<int?>(
        "SELECT account_id FROM market_sessions WHERE token = $1", row => row.GetInt32(0), Secrets.Digest(marketToken));

    public void EndMarketSession(string? token) =>
        database.Execute("DELETE FROM market_sessions WHERE token = $1", Secrets.Digest(token));

    public (string Sid, string CsrfToken) OpenGameSession(int playerId, string gate)
    {
        var sid = Secrets.NewToken();
        var csrfToken = Secrets.NewToken();
        database.Execute(
            """
            INSERT INTO game_sessions (sid, csrf, passcode, account_id, world) VALUES ($1, $2, $3, $4, $5);
            DELETE FROM game_sessions WHERE id IN
                (SELECT id FROM game_sessions WHERE account_id = $4 ORDER BY id DESC LIMIT -1 OFFSET $6)
            """,
            Secrets.Digest(sid), Secrets.Digest(csrfToken), Secrets.Digest(PasscodeOf(sid)), playerId, gate, KeptPerAccount);
        return (sid, csrfToken);
    }

    public GameSession? FindGameSession(string gate, string? sid) =>
        database.Single(SelectGame + "WHERE sid = $1 AND world = $2", Read, Secrets.Digest(sid), gate);

    public GameSession? FindByPasscode(string? passcode) =>
        database.Single(SelectGame + "WHERE passcode = $1", Read, Secrets.Digest(passcode));

    /// <summary>All sessions of a player in a world, including those whose client is gone.</summary>
    public List<GameSession> Of(int playerId, string world) =>
        database.All(SelectGame + "WHERE account_id = $1", Read, playerId).FindAll(session => session.World == world);

    public void EndGameSession(string? sid) => database.Execute("DELETE FROM game_sessions WHERE sid = $1", Secrets.Digest(sid));

    public void EndAll(bool marketsToo) =>
        database.Execute("DELETE FROM game_sessions; DELETE FROM market_sessions WHERE $1", marketsToo);

    private static GameSession Read(SqliteDataReader row)
    {
        var gate = row.GetString(2);
        return new(
            row.GetInt64(0), row.GetInt32(1), Markets.WorldBehind(gate), German.IsSpokenIn(gate), row.GetFieldValue<byte[]>(3));
    }
}
