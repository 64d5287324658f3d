/*
 * Turns the database of a world into an SQL script and back. Of writes the schema, then the rows,
 * then two marks from the file header, and Restore runs such a script against a new database.
 * Literal decides how each value is written, and breaks JSON documents into lines so that a
 * changed member shows up as a changed line.
 */
using System.Globalization;
using System.Text;
using System.Text.Json.Nodes;
using Microsoft.Data.Sqlite;
using Tessary.World.Storage;

namespace Tessary.World.Tests;

/// <summary>A saved world as text that people and git can read. Nobody is logged in there, and no password is known.</summary>
internal static class WorldText
{
    public static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "saved");

    public static string Of(string folder)
    {
        using var connection = WorldCopies.Open(Path.Combine(folder, Database.FileName), SqliteOpenMode.ReadWrite);
        var text = new StringBuilder();
        // In the order of creation, a table comes before the indexes that refer to it. SQLite
        // makes its own objects itself, so they are left out.
        foreach (var part in Ask("SELECT sql FROM sqlite_schema WHERE name NOT LIKE 'sqlite%' ORDER BY rowid"))
            text.Append($"{part[0]};\n");
        foreach (var table in (string[])["accounts", "cities", "documents", "origin", "present"])
        {
            // The columns are named in each INSERT because two are missing; on restoring, those
            // get their default values.
            var columns = Ask(
                $"""
                SELECT group_concat(name, ', ') FROM pragma_table_info('{table}') WHERE name NOT IN ('password', 'identity')
                """)[0][0];
            foreach (var row in Ask($"SELECT {columns} FROM {table} ORDER BY rowid"))
                text.Append($"INSERT INTO {table} ({columns}) VALUES ({string.Join(", ", row.Select(Literal))});\n");
        }

        // These numbers lie in the header of the database file and not in a table, so the rows
        // above do not carry them.
        foreach (var mark in (string[])["user_version", "application_id"])
            text.Append($"PRAGMA {mark} = {Ask($"PRAGMA {mark}")[0][0]};\n");
        return text.ToString();

        List<object[]> Ask(string sql)
        {
            using var command = connection.CreateCommand();
            command.CommandText = sql;
            using var reader = command.ExecuteReader();
            var rows = new List<object[]>();
            while (reader.Read())
            {
                rows.Add(new object[reader.FieldCount]);
                reader.GetValues(rows[^1]);
            }

            return rows;
        }
    }

    /// <summary>
    /// The folder may be missing, but must not hold a world yet, since the script creates its
    /// tables. One command runs all its statements.
    /// </summary>
    public static void Restore(string folder, string text)
    {
        using var connection = WorldCopies.Open(
            Path.Combine(Directory.CreateDirectory(folder).FullName, Database.FileName), SqliteOpenMode.ReadWriteCreate);
        using var command = connection.CreateCommand();
        command.CommandText = text;
        command.ExecuteNonQuery();
    }

    /// <summary>
    /// The text It's becomes 'It''s'. A blob must be a JSON document; it is written as text, and
    /// the cast makes it a blob again. Numbers use the invariant culture, as SQL needs a point for
    /// decimals.
    /// </summary>
    private static string Literal(object value) => value switch
    {
        DBNull => "NULL",
        string text => $"'{text.Replace("'", "''", StringComparison.Ordinal)}'",
        byte[] document => $"CAST({Literal(OneLineEach(document))} AS BLOB)",
        _ => Convert.ToString(value, CultureInfo.InvariantCulture)!,
    };

    /// <summary>
    /// Only the outermost members get lines of their own. The bytes differ from the saved ones in
    /// their white space, but the JSON means the same. The document must be an object without null
    /// among these members.
    /// </summary>
    private static string OneLineEach(byte[] document)
    {
        var members = JsonNode.Parse(document)!.AsObject().Select(each => $"\"{each.Key}\":{each.Value!.ToJsonString()}");
        return $"{{\n{string.Join(",\n", members)}\n}}";
    }
}
