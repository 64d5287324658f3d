namespace Tessary.Platform.Storage;

/// <summary>
/// Keeps two running copies of a program from using one data folder, where neither would see what the other has changed.
/// </summary>
public static class FolderClaim
{
    /// <returns>What to dispose at the end; null if another process has the folder. The claim ends with its process.</returns>
    /// <exception cref="UnauthorizedAccessException">The folder cannot be written.</exception>
    public static IDisposable? Take(string folder)
    {
        var file = Path.Combine(Create(folder).FullName, "running.lock");
        try
        {
            return new FileStream(file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException) when (File.Exists(file))
        {
            return null;
        }
    }

    // Lets only the user open the folder: letters and addresses are in it, and several people may use the machine.
    private static DirectoryInfo Create(string folder) => OperatingSystem.IsWindows()
        ? Directory.CreateDirectory(folder)
        : Directory.CreateDirectory(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
}
