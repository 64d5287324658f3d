namespace Tessary.World.Storage;

internal static class Schema
{
    // A file remembers how many of these steps it has had. Add steps at the end; never change one that has shipped.
    private static readonly string[] Steps =
    [
        """
        CREATE TABLE accounts (
            id INTEGER PRIMARY KEY AUTOINCREMENT,
            market TEXT NOT NULL,
            name TEXT COLLATE NOCASE,
            password TEXT,
            identity BLOB,
            email TEXT COLLATE NOCASE,
            is_guest INTEGER NOT NULL,
            is_named INTEGER NOT NULL DEFAULT 0,
            UNIQUE (market, name), UNIQUE (market, identity), UNIQUE (market, email));
        CREATE TABLE market_sessions (
            id INTEGER PRIMARY KEY,
            token BLOB NOT NULL UNIQUE,
            account_id INTEGER NOT NULL REFERENCES accounts);
        CREATE TABLE game_sessions (
            id INTEGER PRIMARY KEY AUTOINCREMENT,
            sid BLOB NOT NULL UNIQUE,
            csrf BLOB NOT NULL,
            passcode BLOB NOT NULL UNIQUE,
            account_id INTEGER NOT NULL REFERENCES accounts,
            world TEXT NOT NULL);
        CREATE TABLE answers (
            session_id INTEGER NOT NULL REFERENCES game_sessions ON DELETE CASCADE,
            request_id INTEGER NOT NULL,
            method TEXT NOT NULL,
            responses BLOB NOT NULL,
            concerns_city INTEGER NOT NULL,
            PRIMARY KEY (session_id, request_id));
        CREATE TABLE cities (
            account_id INTEGER NOT NULL REFERENCES accounts,
            world TEXT NOT NULL,
            state BLOB NOT NULL,
            PRIMARY KEY (account_id, world));
        PRAGMA user_version = 1;
        """,
        """
        CREATE TABLE documents (
            world TEXT NOT NULL,
            kind TEXT NOT NULL,
            id INTEGER NOT NULL,
            content BLOB NOT NULL,
            PRIMARY KEY (world, kind, id));
        CREATE TABLE origin (seed INTEGER NOT NULL, founded INTEGER NOT NULL, event TEXT);
        CREATE TABLE all_cities (
            player_id INTEGER NOT NULL,
            world TEXT NOT NULL,
            state BLOB NOT NULL,
            PRIMARY KEY (player_id, world));
        INSERT INTO all_cities SELECT account_id, world, state FROM cities ORDER BY rowid;
        DROP TABLE cities;
        ALTER TABLE all_cities RENAME TO cities;
        PRAGMA user_version = 2;
        """,

        // Each market had worlds of its own. They become one, which remembers what was shared in the liveliest of them.
        """
        UPDATE OR IGNORE cities SET world = substr(world, -1);
        DELETE FROM cities WHERE length(world) > 1;
        DELETE FROM documents WHERE world NOT IN
            (SELECT world FROM
                (SELECT world, max(shared) FROM (SELECT world, count(*) AS shared FROM documents GROUP BY world) GROUP BY substr(world, -1)));
        UPDATE documents SET world = substr(world, -1);
        PRAGMA user_version = 3;
        """,
        """
        CREATE TABLE news (session_id INTEGER NOT NULL REFERENCES game_sessions ON DELETE CASCADE, responses BLOB NOT NULL);
        CREATE INDEX news_of_session ON news (session_id);
        DELETE FROM documents WHERE kind = 'UnsaidToPlayer';
        PRAGMA user_version = 4;
        """,
    ];

    public static void Upgrade(Database database)
    {
        var version = database.Single("PRAGMA user_version", row => row.GetInt32(0));
        if (version > Steps.Length)
            throw new NewerWorldException();
        foreach (var step in Steps.Skip(version))
            database.Execute(step);
    }
}

/// <summary>The world is whole, but not for this program.</summary>
internal sealed class NewerWorldException() : Exception("It was written by a newer version of the game.");
