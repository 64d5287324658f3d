namespace Tessary.Platform.Storage;

/// <summary>
/// Writes files completely or not at all. If the program crashes while it writes a file, the old content is still there.
/// </summary>
public static class WholeFile
{
    /// <summary>
    /// Matches the names of the temporary files that are used during writing. A crash can leave such a file behind.
    /// </summary>
    public const string Drafts = ".*.tmp";

    /// <summary>
    /// How long to wait on Windows for another program that has the file open. Windows neither renames nor replaces an open file,
    /// and a virus scanner opens each new file for a moment.
    /// </summary>
    private static readonly TimeSpan Patience = TimeSpan.FromMilliseconds(300);

    /// <summary>Creates or replaces a file. Also creates its folder if necessary. Can be called on any thread.</summary>
    /// <param name="path">The file.</param>
    /// <param name="bytes">The whole content of the file.</param>
    /// <param name="ownerOnly">Whether to keep other users of the machine from reading the file. Ignored on Windows.</param>
    /// <param name="isUrgent">
    /// Whether to wait until the content is safely on the disk. Otherwise the file can be damaged if the whole machine crashes
    /// soon after.
    /// </param>
    /// <exception cref="IOException">
    /// The file could not be written. If it existed before, it still has its old content.
    /// </exception>
    /// <exception cref="UnauthorizedAccessException">The program has no permission to write the file.</exception>
    public static void Write(string path, ReadOnlySpan<byte> bytes, bool ownerOnly = false, bool isUrgent = true) =>
        Write(path, bytes, static (stream, bytes) => stream.Write(bytes), ownerOnly, isUrgent);

    /// <inheritdoc cref="Write(string, ReadOnlySpan{byte}, bool, bool)"/>
    /// <param name="content">A value that is passed to <paramref name="write"/>.</param>
    /// <param name="write">
    /// Writes the whole content to the stream, which has no buffer. After an exception, the file keeps its old content.
    /// </param>
    public static void Write<T>(string path, T content, Action<Stream, T> write, bool ownerOnly = false, bool isUrgent = true)
        where T : allows ref struct
    {
        var folder = Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!).FullName;
        var draft = Path.Combine(folder, $".{Guid.NewGuid():N}.tmp");
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write, BufferSize = 0 };
        if (ownerOnly && !OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        try
        {
            using (var stream = new FileStream(draft, options))
            {
                write(stream, content);
                stream.Flush(flushToDisk: isUrgent);
            }

            if (!OperatingSystem.IsWindows() || !SpinWait.SpinUntil(() => TryMove(draft, path), Patience))
                File.Move(draft, path, overwrite: true);
        }
        finally
        {
            File.Delete(draft);
        }
    }

    /// <summary>Deletes the file if it exists. If that fails, logs a warning and returns false.</summary>
    public static bool TryDelete(string path)
    {
        try
        {
            if (File.Exists(path))
                File.Delete(path);
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"Could not delete {path}: {exception.Message}");
            return false;
        }
    }

    private static bool TryMove(string draft, string path)
    {
        try
        {
            File.Move(draft, path, overwrite: true);
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }
}
