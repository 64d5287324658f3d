namespace Tessary.World.Storage;

internal static class Schema
{
    // Each step leads to the next version of the schema. A file records how many steps it has had. Add steps at the end; never
    // change one that has shipped.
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

        // Each market used to have its own worlds. Merges worlds of the same number, such as "de1" and "en1", into one. The
        // merged world keeps the shared documents of the old world that had the most documents.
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

        // Makes all tables anew, because a column that SQLite computes and stores cannot be added to an existing table. Tables
        // that refer to others are dropped first.
        """
        ALTER TABLE accounts RENAME TO old_accounts;
        ALTER TABLE market_sessions RENAME TO old_market_sessions;
        ALTER TABLE game_sessions RENAME TO old_game_sessions;
        ALTER TABLE answers RENAME TO old_answers;
        ALTER TABLE cities RENAME TO old_cities;
        ALTER TABLE documents RENAME TO old_documents;
        ALTER TABLE origin RENAME TO old_origin;
        ALTER TABLE news RENAME TO old_news;
        CREATE TABLE accounts (
            id INTEGER PRIMARY KEY AUTOINCREMENT,
            market TEXT NOT NULL,
            name TEXT COLLATE NOCASE,
            password TEXT,
            identity BLOB,
            email TEXT COLLATE NOCASE,
            is_guest INTEGER NOT NULL,
            is_named INTEGER NOT NULL DEFAULT 0,
            digest INTEGER AS (digest(id, market, name, password, identity, email, is_guest, is_named)) STORED,
            UNIQUE (market, name), UNIQUE (market, identity), UNIQUE (market, email));
        CREATE TABLE market_sessions (
            id INTEGER PRIMARY KEY,
            token BLOB NOT NULL UNIQUE,
            account_id INTEGER NOT NULL REFERENCES accounts,
            digest INTEGER AS (digest(id, token, account_id)) STORED);
        CREATE TABLE game_sessions (
            id INTEGER PRIMARY KEY AUTOINCREMENT,
            sid BLOB NOT NULL UNIQUE,
            csrf BLOB NOT NULL,
            passcode BLOB NOT NULL UNIQUE,
            account_id INTEGER NOT NULL REFERENCES accounts,
            world TEXT NOT NULL,
            digest INTEGER AS (digest(id, sid, csrf, passcode, account_id, world)) STORED);
        CREATE TABLE answers (
            session_id INTEGER NOT NULL REFERENCES game_sessions ON DELETE CASCADE,
            request_id INTEGER NOT NULL,
            method TEXT NOT NULL,
            responses BLOB NOT NULL,
            concerns_city INTEGER NOT NULL,
            digest INTEGER AS (digest(session_id, request_id, method, responses, concerns_city)) STORED,
            PRIMARY KEY (session_id, request_id));
        CREATE TABLE cities (
            player_id INTEGER NOT NULL,
            world TEXT NOT NULL,
            state BLOB NOT NULL,
            digest INTEGER AS (digest(player_id, world, state)) STORED,
            PRIMARY KEY (player_id, world));
        CREATE TABLE documents (
            world TEXT NOT NULL,
            kind TEXT NOT NULL,
            id INTEGER NOT NULL,
            content BLOB NOT NULL,
            digest INTEGER AS (digest(world, kind, id, content)) STORED,
            PRIMARY KEY (world, kind, id));
        CREATE TABLE origin (
            seed INTEGER NOT NULL, founded INTEGER NOT NULL, event TEXT, digest INTEGER AS (digest(seed, founded, event)) STORED);
        CREATE TABLE news (
            session_id INTEGER NOT NULL REFERENCES game_sessions ON DELETE CASCADE,
            responses BLOB NOT NULL,
            digest INTEGER AS (digest(session_id, responses)) STORED);
        CREATE TABLE present (
            world INTEGER NOT NULL, computer INTEGER NOT NULL, digest INTEGER AS (digest(world, computer)) STORED);
        INSERT INTO accounts SELECT * FROM old_accounts;
        INSERT INTO market_sessions SELECT * FROM old_market_sessions;
        INSERT INTO game_sessions SELECT * FROM old_game_sessions;
        INSERT INTO answers SELECT * FROM old_answers;
        INSERT INTO cities SELECT * FROM old_cities ORDER BY rowid;
        INSERT INTO documents SELECT * FROM old_documents;
        INSERT INTO origin SELECT * FROM old_origin;
        INSERT INTO news SELECT * FROM old_news ORDER BY rowid;
        DROP TABLE old_news;
        DROP TABLE old_answers;
        DROP TABLE old_game_sessions;
        DROP TABLE old_market_sessions;
        DROP TABLE old_accounts;
        DROP TABLE old_cities;
        DROP TABLE old_documents;
        DROP TABLE old_origin;
        CREATE INDEX news_of_session ON news (session_id);
        PRAGMA user_version = 5;
        """,
    ];

    /// <summary>
    /// The first version of the schema with <see cref="Seals"/>. From this version on, every table needs a column "digest": the
    /// checksum of all its other columns, in their order.
    /// </summary>
    public const int FirstSealed = 5;

    public static int Latest => Steps.Length;

    public static void Upgrade(Database database)
    {
        var version = database.Single("PRAGMA user_version", row => row.GetInt32(0));
        if (version == Latest)
            return;
        foreach (var step in Steps.Skip(version))
            database.Execute(step);
        Seals.SealTables(database);
    }
}

/// <summary>The saved world is undamaged, but this version of the game is too old to read it.</summary>
internal sealed class NewerWorldException()
    : Exception("It was written by a newer version of the game. Play on with that version.");
