namespace Tessary.Platform.Storage;

/// <summary>
/// Writes files whole or not at all: a reader, or the next run after a crash, finds the old content or the new.
/// </summary>
public static class WholeFile
{
    /// <summary>The pattern of the names that files have while they are written.</summary>
    public const string Drafts = ".*.tmp";

    /// <summary>Replaces or creates the file, and its folder if need be. Safe from any thread.</summary>
    /// <param name="path">The file.</param>
    /// <param name="bytes">All of its content.</param>
    /// <param name="ownerOnly">Whether to keep other users of the machine from reading the file.</param>
    /// <param name="isUrgent">
    /// Whether to wait until the content is safely on the disk. Otherwise the change can be lost if the whole machine crashes
    /// soon after.
    /// </param>
    /// <exception cref="IOException">It could not be written; nothing is left behind.</exception>
    /// <exception cref="UnauthorizedAccessException">The place is not writable.</exception>
    public static void Write(string path, ReadOnlySpan<byte> bytes, bool ownerOnly = false, bool isUrgent = true) =>
        Write(path, bytes, static (stream, bytes) => stream.Write(bytes), ownerOnly, isUrgent);

    /// <inheritdoc cref="Write(string, ReadOnlySpan{byte}, bool, bool)"/>
    /// <param name="content">What <paramref name="write"/> is given.</param>
    /// <param name="write">Writes all of the content. The stream has no buffer. If it throws, nothing is left behind.</param>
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

            File.Move(draft, path, overwrite: true);
        }
        finally
        {
            File.Delete(draft);
        }
    }

    /// <summary>Whether the file is gone now. One that cannot be deleted is logged.</summary>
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
}
