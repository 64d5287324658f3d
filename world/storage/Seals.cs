using System.IO.Hashing;
using System.Text.Json;
using System.Text.Unicode;
using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace Tessary.World.Storage;

/// <summary>
/// Seals are checksums that reveal damage to the database file, even if SQLite can still read it. Each row has a seal in its
/// column "digest", which SQLite computes whenever the row is written. The seal of the schema is in the file's header.
/// </summary>
internal static class Seals
{
    // Computes the seal of the schema. It is stored as the file's application id, a number in the header that SQLite does not use
    // itself. In a file without seals, this number is 0.
    private const string SealOfTables =
        "SELECT sum(digest(user_version, type, name, sql) & 0xFFFFFFFF) & 0x7FFFFFFF FROM sqlite_schema, pragma_user_version";

    // Builds a query that returns the name of a table with a damaged row, if there is one.
    private const string FindBrokenSeal =
        """
        SELECT group_concat(format('SELECT %Q FROM %s WHERE digest IS NOT digest(%s)', name, name,
            (SELECT group_concat(name) FROM pragma_table_info(tables.name))), ' UNION ALL ') || ' LIMIT 1'
        FROM sqlite_schema AS tables WHERE type = 'table' AND name NOT LIKE 'sqlite%'
        """;

    /// <summary>
    /// Adds the SQL function that computes checksums. Without it, a connection can read and delete rows, but not
    /// write or check them.
    /// </summary>
    public static void AddDigest(SqliteConnection connection)
    {
        var sum = new XxHash3();
        var result = raw.sqlite3_create_function(
            connection.Handle, "digest", -1, raw.SQLITE_UTF8 | raw.SQLITE_DETERMINISTIC, null,
            (context, _, values) => raw.sqlite3_result_int64(context, Digest(sum, values)));
        SqliteException.ThrowExceptionForRC(result, connection.Handle);
    }

    /// <summary>Saves a new checksum (seal) of the schema in the file. Must be called after every change to the schema.</summary>
    public static void SealTables(Database database) =>
        database.Execute($"PRAGMA application_id = {database.Single(SealOfTables, row => row.GetInt32(0))}");

    /// <summary>
    /// Checks a file for damage, and returns whether it has seals. In an older file without seals, checks only whether the game
    /// can read it.
    /// </summary>
    /// <exception cref="InvalidDataException">The file is not as the world has written it.</exception>
    /// <exception cref="NewerWorldException">The file is undamaged, but from a newer version of the game.</exception>
    public static bool Check(SqliteConnection connection)
    {
        var version = Ask<long>("PRAGMA user_version");
        var seal = Ask<long>("PRAGMA application_id");
        if (seal == 0 ? version >= Schema.FirstSealed : seal != Ask<long>(SealOfTables))
            throw Damaged("tables");
        if (version > Schema.Latest)
            throw new NewerWorldException();
        if (Ask<string>("PRAGMA integrity_check(1)") is not "ok" and var problem)
            throw Damaged(problem);
        if (seal != 0 && Ask<string>(Ask<string>(FindBrokenSeal)!) is { } table)
            throw Damaged(table);
        if (seal == 0 && version > 0)
            Read(connection, hasDocuments: version > 1);
        return seal != 0;

        T? Ask<T>(string sql)
        {
            using var command = connection.CreateCommand();
            command.CommandText = sql;
            return command.ExecuteScalar() is T answer ? answer : default;
        }
    }

    /// <summary>
    /// Checks whether the game can read the cities and shared documents in an older file, which has no checksums. Throws if it
    /// cannot.
    /// </summary>
    private static void Read(SqliteConnection connection, bool hasDocuments)
    {
        using var command = connection.CreateCommand();
        command.CommandText = "SELECT state, 1 FROM cities" + (hasDocuments ? " UNION ALL SELECT content, 0 FROM documents" : "");
        using var rows = command.ExecuteReader();
        while (rows.Read())
        {
            var document = rows.GetFieldValue<byte[]>(0);
            try
            {
                if (rows.GetBoolean(1) && City.Read(document).Find(Role.TownHall) is null)
                    throw Damaged("No main hall");
                JsonDocument.Parse(document).Dispose();
            }
            catch (Exception failure) when (failure is JsonException or InvalidOperationException)
            {
                throw Damaged(failure.Message);
            }

            if (!Utf8.IsValid(document))
                throw Damaged("Letters");
        }
    }

    private static long Digest(XxHash3 sum, sqlite3_value[] values)
    {
        foreach (var value in values)
        {
            var type = raw.sqlite3_value_type(value);
            var bytes = raw.sqlite3_value_blob(value);
            sum.Append([(byte)type, (byte)bytes.Length]);
            sum.Append(bytes);
        }

        var digest = (long)sum.GetCurrentHashAsUInt64();
        sum.Reset();
        return digest;
    }

    private static InvalidDataException Damaged(string? what) => new("It is damaged.", new InvalidDataException(what));
}
