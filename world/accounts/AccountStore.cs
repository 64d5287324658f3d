using Microsoft.Data.Sqlite;
using Tessary.World.Content;
using Tessary.World.Storage;

namespace Tessary.World.Accounts;

internal sealed class AccountStore(Database database, Locals locals)
{
    /// <summary>
    /// The beginning of a new account's name, in English and German. The account's id follows, as in "Settler12".
    /// </summary>
    public const string NamePrefix = "Settler", GermanNamePrefix = "Siedler";

    private const string Select = "SELECT id, market, name, password, is_guest, is_named FROM accounts ";

    public Account Get(int id) => database.Single(Select + "WHERE id = $1", Read, id)!;

    /// <summary>
    /// Whether a player of any market has this name. Players of all markets meet, and mail is addressed by name.
    /// </summary>
    public bool HasName(string name) => locals.HasName(name)
        || database.Single("SELECT 1 FROM accounts WHERE name = $1 COLLATE ANY_CASE LIMIT 1", _ => true, name);

    /// <summary>A name cannot contain "@", so it can never be confused with an email address.</summary>
    public Account? FindByNameOrEmail(string market, string? text) => database.Single(
        // The exact spelling comes first, because old worlds may have both "Özgür" and "özgür".
        Select + "WHERE market = $1 AND (name = $2 COLLATE ANY_CASE OR email = $2) ORDER BY name = $2 DESC LIMIT 1",
        Read, market, text);

    public Account? FindByIdentity(string market, byte[]? identity) =>
        database.Single(Select + "WHERE market = $1 AND identity = $2", Read, market, identity);

    /// <summary>
    /// Remembers which account the player of this computer uses. Other players can join the same world from other programs.
    /// </summary>
    public void MarkAsOwner(int id) =>
        database.Execute("INSERT OR REPLACE INTO documents VALUES ('', 'Owner', 0, $1)", id);

    /// <summary>
    /// The account with a city that belongs to the owner of the world. If the owner is unknown, the one that was used last.
    /// </summary>
    /// <returns>The account, and whether it is certainly the owner's. Null if nobody has a city.</returns>
    public (Account Account, bool IsCertain)? FindOwner()
    {
        var owner = database.Single<int?>("SELECT content FROM documents WHERE kind = 'Owner'", row => row.GetInt32(0));
        var players = database.All(
            Select + "WHERE id IN (SELECT player_id FROM cities) ORDER BY id = $1 DESC, "
                + "(SELECT max(id) FROM game_sessions WHERE account_id = accounts.id) DESC, id DESC",
            Read, owner);
        return players is [var first, ..] ? (first, first.Id == owner || players.Count == 1) : null;
    }

    /// <summary>
    /// Creates an account. A new guest has a password, which the guest's client has generated. Other new players use a sign-in
    /// provider.
    /// </summary>
    public Account Create(string market, byte[]? identity, string? guestPasswordHash)
    {
        var id = database.Single(
            "INSERT INTO accounts (market, identity, password, is_guest) VALUES ($1, $2, $3, $4) RETURNING id",
            row => row.GetInt32(0), market, identity, guestPasswordHash, guestPasswordHash is not null);
        database.Execute(
            "UPDATE accounts SET name = $2 WHERE id = $1", id, (market == German.Market ? GermanNamePrefix : NamePrefix) + id);
        return Get(id);
    }

    public void Rename(int id, string name) =>
        database.Execute("UPDATE accounts SET name = $2, is_named = 1 WHERE id = $1", id, name);

    public void SetEmail(int id, string email) => database.Execute("UPDATE accounts SET email = $2 WHERE id = $1", id, email);

    /// <summary>Turns a guest into a registered player. The guest's password stops working.</summary>
    public void Register(int id, string? passwordHash, byte[]? identity) => database.Execute(
        "UPDATE accounts SET password = $2, identity = $3, is_guest = 0 WHERE id = $1", id, passwordHash, identity);

    private static Account Read(SqliteDataReader row) => new(
        row.GetInt32(0), row.GetString(1), row.GetString(2), row.IsDBNull(3) ? null : row.GetString(3), row.GetBoolean(4),
        row.GetBoolean(5));
}
