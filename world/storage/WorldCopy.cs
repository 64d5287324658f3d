using Microsoft.Data.Sqlite;

namespace Tessary.World.Storage;

/// <summary>A second file that the world keeps of itself. It is only ever replaced by one that is whole.</summary>
internal sealed class WorldCopy(string folder)
{
    private readonly string world = Path.Combine(folder, Database.FileName);

    private string Copy => world + ".copy";

    /// <summary>When it was made; null if there is none.</summary>
    public DateTimeOffset? MadeAt => File.Exists(Copy) ? File.GetLastWriteTimeUtc(Copy) : null;

    /// <summary>Made while the world runs, without holding it up.</summary>
    /// <exception cref="IOException">The world or the new copy is damaged, or the disk is full. The old copy stays.</exception>
    public void Make()
    {
        var draft = Copy + ".draft";
        try
        {
            File.Delete(draft);
            using (var source = Open(world))
            {
                using var command = source.CreateCommand();
                command.CommandText = "VACUUM INTO $1";
                command.Parameters.AddWithValue("$1", draft);
                command.ExecuteNonQuery();
            }

            using (var made = Open(draft))
                Check(made);
            File.Move(draft, Copy, overwrite: true);
        }
        catch (Exception failure) when (failure is SqliteException or InvalidDataException)
        {
            throw new IOException($"No copy of the world could be made: {failure.Message}", failure);
        }
        finally
        {
            File.Delete(draft);
        }
    }

    /// <summary>Lets the copy take the place of the damaged world, which is kept aside.</summary>
    /// <exception cref="IOException">There is no room for it. All is as it was.</exception>
    public void PutBack()
    {
        var draft = world + ".draft";
        try
        {
            File.Copy(Copy, draft, overwrite: true);
            foreach (var end in (string[])["", "-wal", "-shm"])
            {
                if (File.Exists(world + end))
                    File.Move(world + end, $"{world}.damaged{end}", overwrite: true);
            }

            File.Move(draft, world);
        }
        finally
        {
            File.Delete(draft);
        }
    }

    /// <exception cref="InvalidDataException">Pages are damaged, or a city can no longer be read.</exception>
    public static void Check(SqliteConnection connection)
    {
        using var command = connection.CreateCommand();
        command.CommandText = """
            SELECT quick_check FROM pragma_quick_check WHERE quick_check <> 'ok'
            UNION ALL SELECT 'city of player ' || player_id FROM cities WHERE NOT json_valid(CAST(state AS TEXT))
            UNION ALL SELECT kind || ' ' || id FROM documents WHERE NOT json_valid(CAST(content AS TEXT))
            LIMIT 1
            """;
        if (command.ExecuteScalar() is string damaged)
            throw new InvalidDataException("It is damaged.", new InvalidDataException(damaged));
    }

    private static SqliteConnection Open(string file)
    {
        var connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = file, Pooling = false }.ConnectionString);
        connection.Open();
        return connection;
    }
}
