using Microsoft.Data.Sqlite;

namespace Tessary.World.Storage;

/// <summary>
/// Keeps two backups of the world's file beside it. A new backup replaces a missing or damaged one, or else the older one, but
/// only if the new backup is undamaged itself.
/// </summary>
internal sealed class WorldCopies(string folder)
{
    private readonly string world = Path.Combine(folder, Database.FileName);

    /// <summary>Whether there are any backups, even damaged ones.</summary>
    public bool Exist => Array.Exists(Places, File.Exists);

    /// <summary>When the latest undamaged backup was made. Null if there is none.</summary>
    public DateTimeOffset? MadeAt => Whole() is [var latest, ..] ? File.GetLastWriteTimeUtc(latest) : null;

    private string[] Places => [world + ".copy", world + ".copy2"];

    /// <summary>Makes a new backup while the world keeps running.</summary>
    /// <exception cref="IOException">
    /// The world's file is damaged, or the disk is full. The existing backups stay as they are.
    /// </exception>
    public void Make()
    {
        var draft = world + ".copy.draft";
        try
        {
            CreateEmpty(draft);
            using (var source = Open(world, SqliteOpenMode.ReadWrite))
            {
                using var command = source.CreateCommand();

                // Moves the log's content into the world's file. If the log is damaged later, only newer changes are lost.
                command.CommandText = "PRAGMA wal_checkpoint";
                command.ExecuteNonQuery();
                command.CommandText = "VACUUM INTO $1";
                command.Parameters.AddWithValue("$1", draft);
                command.ExecuteNonQuery();
            }

            if (TimeIn(draft) is null)
                throw new InvalidDataException("It is damaged.");
            Replace(draft);
        }
        catch (Exception failure) when (failure is SqliteException or InvalidDataException or UnauthorizedAccessException)
        {
            throw new IOException($"No copy of the world could be made: {failure.Message}", failure);
        }
        finally
        {
            File.Delete(draft);
        }
    }

    /// <summary>
    /// Replaces the damaged world with its latest undamaged backup. The damaged files are kept under other names.
    /// </summary>
    /// <exception cref="IOException">The disk has no room for the restored file. Nothing has changed.</exception>
    public void PutBack()
    {
        var draft = world + ".draft";
        try
        {
            File.Copy(Whole()[0], draft, overwrite: true);
            foreach (var end in (string[])["", "-wal", "-shm"])
            {
                if (File.Exists(world + end))
                    File.Move(world + end, $"{world}.damaged{end}", overwrite: true);
            }

            BusyFiles.DoOnceFree(() => File.Move(draft, world));
        }
        finally
        {
            File.Delete(draft);
        }
    }

    /// <summary>
    /// Creates or replaces a file that SQLite can fill. Other users of the computer cannot read it, even if they can read the
    /// folder. SQLite's own new files would be open to them. On Windows, this method only deletes the old file, and SQLite
    /// creates the new one. A virus scanner could open an empty file first, and SQLite could not write it then.
    /// </summary>
    public static void CreateEmpty(string file)
    {
        File.Delete(file);
        if (OperatingSystem.IsWindows())
            return;
        const UnixFileMode Own = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write, UnixCreateMode = Own };
        new FileStream(file, options).Dispose();
    }

    public static SqliteConnection Open(string file, SqliteOpenMode mode)
    {
        var connection = new SqliteConnection(
            new SqliteConnectionStringBuilder { DataSource = file, Pooling = false, Mode = mode }.ConnectionString);
        connection.Open();
        Seals.AddDigest(connection);
        return connection;
    }

    private void Replace(string draft)
    {
        var whole = Whole();
        List<string> worstFirst = [.. Places.Except(whole), .. whole.AsEnumerable().Reverse()];
        foreach (var place in worstFirst)
        {
            try
            {
                BusyFiles.DoOnceFree(() => File.Move(draft, place, overwrite: true));
                return;
            }
            catch (Exception failure) when (failure is IOException or UnauthorizedAccessException && place != worstFirst[^1])
            {
                // Another program has this file open. Tries to replace the next backup.
            }
        }
    }

    /// <summary>The undamaged backups, latest first.</summary>
    private List<string> Whole() =>
    [
        .. from place in Places
           let time = TimeIn(place)
           where time is not null
           orderby time descending
           select place,
    ];

    /// <summary>
    /// When a backup was made, by the world's own time. Null if the backup is damaged. The date of the file is not used, because
    /// the computer's clock may have been wrong.
    /// </summary>
    private static long? TimeIn(string copy)
    {
        if (!File.Exists(copy))
            return null;
        try
        {
            using var connection = Open(copy, SqliteOpenMode.ReadOnly);
            using var command = connection.CreateCommand();

            // A backup from an older version of the game has neither checksums nor a saved time, so it counts as the oldest.
            command.CommandText = Seals.Check(connection) ? WorldTime.Saved : "SELECT 0 FROM accounts LIMIT 1";
            return command.ExecuteScalar() as long?;
        }
        catch (Exception failure) when (failure is SqliteException or InvalidDataException or NewerWorldException)
        {
            return null;
        }
    }
}
