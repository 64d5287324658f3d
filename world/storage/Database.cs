using System.Data;
using System.Text;
using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace Tessary.World.Storage;

/// <summary>
/// The SQLite database with everything that the world saves. The process may end at any moment without losing anything: each
/// reply is sent only after its transaction is committed, and all data in memory can be read again from the database. SQL
/// statements name their parameters $1, $2 and so on.
/// </summary>
internal sealed class Database : IDisposable
{
    public const string FileName = "world.db";

    private const string ProbablyIntact =
        "The city is probably intact: check the disk and the rights of the folder, then start again.";

    private const int SmallestFile = 4096, FullDisk = 13, LeastRoom = 1 << 17;

    /// <summary>For how many seconds to wait for another program that has locked the database.</summary>
    private const int PatienceAtStart = 5, Patience = 30;

    /// <summary>SQLite opens no file whose path has more than some 500 bytes.</summary>
    private const int LongestPath = 490;

    /// <summary>The error codes of Linux, macOS and Windows for a full disk or an exhausted quota.</summary>
    private static readonly int[] DiskFullErrors = [28, 122, 69, unchecked((int)0x80070070), unchecked((int)0x8007050F)];

    [ThreadStatic]
    private static bool isTransacting;

    private readonly string? folder;
    private readonly Lock gate = new();
    private readonly SqliteConnection connection;

    /// <exception cref="IOException">The file cannot be used.</exception>
    /// <exception cref="DiskFullException">The disk is full. Even opening the database takes some space.</exception>
    public Database(string? folder)
    {
        this.folder = folder;
        var file = folder is null ? ":memory:" : Path.Combine(Create(folder).FullName, FileName);
        var settings = new SqliteConnectionStringBuilder
        {
            DataSource = file,
            Pooling = false,
            ForeignKeys = true,
            DefaultTimeout = PatienceAtStart,
        };
        connection = new SqliteConnection(settings.ConnectionString);
        var isNew = folder is not null && !File.Exists(file);
        try
        {
            // Refuses a nearly empty file, and a missing file that has backups. SQLite would begin a new world in their place, in
            // which no player has a login.
            if (folder is not null && (isNew ? new WorldCopies(folder).Exist : new FileInfo(file).Length < SmallestFile))
                throw new InvalidDataException("Most of it is missing.");
            if (isNew)
                Begin(file);
            else if (folder is not null)
                TryWriting(file);
            if (folder is not null)
                HideFromOthers(folder);

            // On Windows, SQLite opens a file only for reading if a virus scanner is reading the file at that moment. These
            // streams keep the scanner out, because they have the files open for writing.
            var mayBeScanned = OperatingSystem.IsWindows() && folder is not null;
            using var content = mayBeScanned ? BusyFiles.OpenForWriting(file) : null;
            using var log = mayBeScanned ? BusyFiles.OpenForWriting(file + "-wal") : null;
            using var index = mayBeScanned ? BusyFiles.OpenForWriting(file + "-shm") : null;
            connection.Open();

            // SQLite's own NOCASE ignores the case of English letters only: "Özgür" and "özgür" would be two names.
            connection.CreateCollation("ANY_CASE", CompareInAnyCase);
            Seals.AddDigest(connection);
            Seals.Check(connection);
            Execute("PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL");
            Transact(() =>
            {
                Schema.Upgrade(this);

                // Writes something, because only that shows whether the file can be written.
                Execute("UPDATE present SET world = world");
            });
            connection.DefaultTimeout = Patience;
        }
        catch (Exception failure) when (failure
            is SqliteException or InvalidDataException or NewerWorldException or DiskFullException or IOException
                or UnauthorizedAccessException)
        {
            connection.Dispose();
            if (failure is DiskFullException || (folder is not null && HasNoRoom(folder)))
                throw new DiskFullException(failure);
            if (failure is SqliteException { SqliteErrorCode: raw.SQLITE_BUSY or raw.SQLITE_LOCKED })
                throw new IOException($"Another program is using {file}. Quit that program, then start again.", failure);
            if (failure is SqliteException { SqliteErrorCode: raw.SQLITE_CANTOPEN }
                && Encoding.UTF8.GetByteCount(file) > LongestPath)
                throw new IOException("The path of the data folder is too long. Choose a shorter one with --data FOLDER.", failure);
            var problem = $"The saved world in {file} cannot be used: {failure.Message}";
            if (failure is NewerWorldException)
                throw new IOException($"{problem} To start anew, move its whole folder away.", failure);
            if (failure is IOException or UnauthorizedAccessException
                || (failure is SqliteException inaccessible && IsAboutDisk(inaccessible)))
                throw new IOException($"{problem} {ProbablyIntact}", failure);
            var copyFrom = folder is null ? null : new WorldCopies(folder).MadeAt;
            var copyAdvice = copyFrom is null ? "" : " To go on from its copy, start again.";
            throw new DamagedWorldException(
                $"{problem}{copyAdvice} To start anew, move its whole folder away.", copyFrom, failure);
        }
    }

    /// <summary>Whether this thread is in a transaction, for which all other threads must wait.</summary>
    public static bool IsTransacting => isTransacting;

    /// <summary>Whether to behave as if the disk were full. For tests.</summary>
    public Func<bool> PlaysFullDisk { get; init; } = () => false;

    /// <summary>Called before a transaction that has written something is committed. The callback may write more.</summary>
    public Action? Saving { get; set; }

    /// <summary>The number of rows written since the database was opened.</summary>
    public int Changes => raw.sqlite3_total_changes(connection.Handle);

    /// <summary>
    /// Grows whenever changes are rolled back. Data that was read before may contain such changes, and must be read again.
    /// </summary>
    public int RollbackCount { get; private set; }

    /// <summary>
    /// Locks the folder for this world. A second world in the folder would not notice what the first one changes.
    /// </summary>
    /// <returns>
    /// The lock, to be disposed at the end. Null if the folder cannot be used; opening the database will then say why.
    /// </returns>
    /// <exception cref="IOException">Another world uses the folder, or the lock file exists but cannot be opened.</exception>
    public static IDisposable? Claim(string folder)
    {
        var file = Path.Combine(folder, "world.lock");
        try
        {
            Create(folder);
            try
            {
                // NFSv4 locks a file only for those who have opened it for writing.
                //
                // On Windows, the lock file is deleted when it is released. A virus scanner or a backup program could open a file
                // that stays, and the next start would take that program for a running world.
                return new FileStream(
                    file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None, bufferSize: 1,
                    OperatingSystem.IsWindows() ? FileOptions.DeleteOnClose : FileOptions.None);
            }
            catch (UnauthorizedAccessException) when (File.Exists(file))
            {
                // The file may belong to the machine's administrator, so that other users can only read it. Local disks can lock
                // a file that is open only for reading.
                return new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.None);
            }
        }
        catch (IOException failure) when (BusyFiles.IsAboutLock(failure))
        {
            // The player should quit the running world, not connect to it. Without a login for its address, the player would get
            // a new city.
            throw new IOException($"The world in {folder} is running already, in a game or on its own. Quit that first, then start "
                + "again. A second world needs a folder of its own: --data FOLDER.");
        }
        catch (UnauthorizedAccessException failure) when (File.Exists(file))
        {
            throw new IOException($"The saved world in {folder} cannot be used: {failure.Message} {ProbablyIntact}", failure);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    /// <summary>
    /// Runs the work in a transaction, while all other threads wait. If the work throws, nothing is saved. Every SQL statement
    /// belongs inside a transaction.
    /// </summary>
    /// <exception cref="OperationCanceledException">
    /// The database is closed. When the world stops, it does not wait for slow requests to end.
    /// </exception>
    public T Transact<T>(Func<T> work)
    {
        lock (gate)
        {
            if (connection.State != ConnectionState.Open)
                throw new OperationCanceledException("The world has stopped.");
            using var transaction = connection.BeginTransaction(deferred: false);
            var before = Changes;
            isTransacting = true;
            try
            {
                var result = work();
                if (Changes != before)
                {
                    Saving?.Invoke();
                    if (PlaysFullDisk())
                        throw new SqliteException("The disk is said to be full.", FullDisk);
                }

                transaction.Commit();
                return result;
            }
            catch (Exception failure)
            {
                RollbackCount++;
                if (failure is SqliteException problem && IsAboutRoom(problem))
                    throw new DiskFullException(failure);
                throw;
            }
            finally
            {
                isTransacting = false;
            }
        }
    }

    public void Transact(Action work) => Transact(() =>
    {
        work();
        return true;
    });

    /// <summary>
    /// Runs a part of a transaction. If the work throws, only the changes of this part are undone, and the transaction can go on.
    /// </summary>
    public void Attempt(Action work)
    {
        Execute("SAVEPOINT attempt");
        var before = Changes;
        try
        {
            work();
        }
        catch
        {
            if (Changes != before)
                RollbackCount++;
            Execute("ROLLBACK TO attempt");
            throw;
        }
        finally
        {
            Execute("RELEASE attempt");
        }
    }

    /// <summary>Returns the number of changed rows.</summary>
    public int Execute(string sql, params ReadOnlySpan<object?> values)
    {
        using var command = Prepare(sql, values);
        return command.ExecuteNonQuery();
    }

    public List<T> All<T>(string sql, Func<SqliteDataReader, T> read, params ReadOnlySpan<object?> values)
    {
        using var command = Prepare(sql, values);
        using var rows = command.ExecuteReader();
        var all = new List<T>();
        while (rows.Read())
            all.Add(read(rows));
        return all;
    }

    public T? Single<T>(string sql, Func<SqliteDataReader, T> read, params ReadOnlySpan<object?> values) =>
        All(sql, read, values).SingleOrDefault();

    public void Dispose()
    {
        lock (gate)
            connection.Dispose();
    }

    // Only the player may read the folder, because it contains letters and e-mail addresses, and other people may use the
    // machine.
    private static DirectoryInfo Create(string folder) => OperatingSystem.IsWindows()
        ? Directory.CreateDirectory(folder)
        : Directory.CreateDirectory(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);

    /// <summary>
    /// Creates the file under another name, and renames it once it is complete. Otherwise, an interrupted first start could leave
    /// an empty file, which would be taken for a damaged world.
    /// </summary>
    private static void Begin(string file)
    {
        var draft = file + ".draft";
        WorldCopies.CreateEmpty(draft);
        using (var connection = WorldCopies.Open(draft, SqliteOpenMode.ReadWriteCreate))
        {
            using var command = connection.CreateCommand();
            command.CommandText = "PRAGMA journal_mode = WAL";
            command.ExecuteNonQuery();
        }

        BusyFiles.DoOnceFree(() => File.Move(draft, file));
    }

    /// <summary>
    /// Finds out whether the disk is full, by writing a file. Free space alone proves nothing, because a quota may be used up.
    /// </summary>
    private static bool HasNoRoom(string folder)
    {
        try
        {
            using var trial = new FileStream(
                Path.Combine(folder, FileName + ".trial"), FileMode.Create, FileAccess.Write, FileShare.None, bufferSize: 0,
                FileOptions.DeleteOnClose);
            trial.Write(new byte[LeastRoom]);
            trial.Flush(flushToDisk: true);
            return false;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            return Array.Exists(DiskFullErrors, reason => failure.HResult == reason);
        }
    }

    /// <summary>
    /// Takes away the rights that other users of the computer have to the world and its copies. Older versions of the game gave
    /// them some.
    /// </summary>
    private static void HideFromOthers(string folder)
    {
        const UnixFileMode Own = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        foreach (var file in Directory.GetFiles(folder, FileName + "*"))
        {
            try
            {
                if (!OperatingSystem.IsWindows() && File.GetUnixFileMode(file) is var mode && (mode & ~Own) != 0)
                    File.SetUnixFileMode(file, mode & Own);
            }
            catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
            {
                // Only the owner of a file can change its rights, and some network drives have no such rights at all.
            }
        }
    }

    /// <summary>
    /// Throws if the database's files are read-only. SQLite would work with them for a while, and create more read-only files.
    /// </summary>
    private static void TryWriting(string file)
    {
        foreach (var part in (string[])[file, file + "-wal", file + "-shm"])
            BusyFiles.OpenForWriting(part)?.Dispose();

        File.Create(file + ".draft", bufferSize: 1, FileOptions.DeleteOnClose).Dispose();
    }

    private static int CompareInAnyCase(string text, string other)
    {
        return string.Compare(Prepared(text), Prepared(other), StringComparison.OrdinalIgnoreCase);

        // .NET treats the small and the capital forms of these Turkish and German letters as different letters.
        static string Prepared(string text) => text.Replace('İ', 'I').Replace('ı', 'i').Replace('ẞ', 'ß');
    }

    /// <summary>Whether the file could not be accessed. Its content may be undamaged.</summary>
    private static bool IsAboutDisk(SqliteException failure) => failure.SqliteErrorCode switch
    {
        raw.SQLITE_BUSY or raw.SQLITE_LOCKED or raw.SQLITE_CANTOPEN or raw.SQLITE_NOMEM => true,
        raw.SQLITE_IOERR => failure.SqliteExtendedErrorCode != raw.SQLITE_IOERR_SHORT_READ,
        _ => false,
    };

    /// <summary>
    /// Whether the disk is full. SQLite reports an exhausted quota as an I/O error, so a test file is written after such an
    /// error.
    /// </summary>
    private bool IsAboutRoom(SqliteException failure) => failure.SqliteErrorCode == FullDisk
        || (failure.SqliteErrorCode == raw.SQLITE_IOERR && folder is not null && HasNoRoom(folder));

    private SqliteCommand Prepare(string sql, ReadOnlySpan<object?> values)
    {
        var command = connection.CreateCommand();
        command.CommandText = sql;
        for (var i = 0; i < values.Length; i++)
            command.Parameters.AddWithValue($"${i + 1}", values[i] ?? DBNull.Value);
        return command;
    }
}
