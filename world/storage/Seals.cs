using System.IO.Hashing;
using System.Text.Json;
using System.Text.Unicode;
using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace Tessary.World.Storage;

/// <summary>
/// Every row keeps a digest of itself, which SQLite renews with the row, and the file keeps one of its tables. So damage is
/// noticed before anybody plays on with it, however well it can still be read.
/// </summary>
internal static class Seals
{
    // The application's id is a number in the file's header that SQLite leaves to its user. Without a seal it is 0.
    private const string SealOfTables =
        "SELECT sum(digest(user_version, type, name, sql) & 0xFFFFFFFF) & 0x7FFFFFFF FROM sqlite_schema, pragma_user_version";

    // Gives a query that finds the first table with a row that is not as it was written.
    private const string FindBrokenSeal =
        """
        SELECT group_concat(format('SELECT %Q FROM %s WHERE digest IS NOT digest(%s)', name, name,
            (SELECT group_concat(name) FROM pragma_table_info(tables.name))), ' UNION ALL ') || ' LIMIT 1'
        FROM sqlite_schema AS tables WHERE type = 'table' AND name NOT LIKE 'sqlite%'
        """;

    /// <summary>Without this function a connection can read the tables, but neither write nor check them.</summary>
    public static void AddDigest(SqliteConnection connection)
    {
        var sum = new XxHash3();
        var result = raw.sqlite3_create_function(
            connection.Handle, "digest", -1, raw.SQLITE_UTF8 | raw.SQLITE_DETERMINISTIC, null,
            (context, _, values) => raw.sqlite3_result_int64(context, Digest(sum, values)));
        SqliteException.ThrowExceptionForRC(result, connection.Handle);
    }

    /// <summary>Renews the file's digest of its tables. To be called whenever the tables have changed.</summary>
    public static void SealTables(Database database) =>
        database.Execute($"PRAGMA application_id = {database.Single(SealOfTables, row => row.GetInt32(0))}");

    /// <summary>Checks a file, and returns whether it has seals. An older one without them is only read through.</summary>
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

    /// <summary>Makes sure that the game can read all of a file without seals, before the file gets them.</summary>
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
