namespace Tessary.Platform.Storage;

/// <summary>
/// Prevents two running copies of the program from using the same data folder. They would overwrite each other's changes.
/// </summary>
public static class FolderClaim
{
    /// <summary>The error codes of Linux, macOS and Windows for a file that another process has locked.</summary>
    private static readonly int[] FileLockedErrors = [11, 35, unchecked((int)0x80070020)];

    /// <returns>
    /// The lock on the folder. Dispose it to release the folder. Null if another process has locked the folder.
    /// </returns>
    /// <exception cref="UnauthorizedAccessException">The program has no permission to write to the folder.</exception>
    /// <exception cref="IOException">The folder cannot be written, for example because its disk is read-only.</exception>
    public static IDisposable? Take(string folder)
    {
        var file = Path.Combine(Create(folder).FullName, "running.lock");
        try
        {
            try
            {
                // On Windows, the lock file is deleted when it is released. A virus scanner or a backup program could open a file
                // that stays, and the next start would take that program for a running copy of this one.
                return new FileStream(
                    file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None, bufferSize: 1,
                    OperatingSystem.IsWindows() ? FileOptions.DeleteOnClose : FileOptions.None);
            }
            catch (UnauthorizedAccessException) when (File.Exists(file))
            {
                // The file may belong to another user, for example because the program once ran with an administrator's rights.
                // A file that is open only for reading can be locked as well.
                return new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.None);
            }
        }
        catch (IOException failure) when (FileLockedErrors.Contains(failure.HResult))
        {
            return null;
        }
    }

    // On Unix, other users of the computer cannot open the new folder, because it will contain private data.
    private static DirectoryInfo Create(string folder) => OperatingSystem.IsWindows()
        ? Directory.CreateDirectory(folder)
        : Directory.CreateDirectory(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
}
