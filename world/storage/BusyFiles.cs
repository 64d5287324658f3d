namespace Tessary.World.Storage;

/// <summary>
/// Works with files that another program may have open. On Windows, a virus scanner opens each new file for a moment, and nobody
/// can rename or write the file meanwhile.
/// </summary>
internal static class BusyFiles
{
    /// <summary>The error codes of Linux, macOS and Windows for a file that another process has locked.</summary>
    private static readonly int[] LockedErrors = [11, 35, unchecked((int)0x80070020)];

    /// <summary>Whether some work failed because another program has locked the file.</summary>
    public static bool IsAboutLock(IOException failure) => LockedErrors.Contains(failure.HResult);

    /// <summary>
    /// Does some work with a file. On Windows, waits up to three seconds for another program that has the file open.
    /// </summary>
    public static void DoOnceFree(Action work)
    {
        if (!OperatingSystem.IsWindows() || !SpinWait.SpinUntil(IsDone, TimeSpan.FromSeconds(3)))
            work();

        bool IsDone()
        {
            try
            {
                work();
                return true;
            }
            catch (IOException failure) when (IsAboutLock(failure))
            {
                return false;
            }
        }
    }

    /// <returns>Null if the file does not exist.</returns>
    public static FileStream? OpenForWriting(string file)
    {
        FileStream? stream = null;
        if (File.Exists(file))
            DoOnceFree(() =>
                stream = new FileStream(file, FileMode.Open, FileAccess.ReadWrite, FileShare.ReadWrite | FileShare.Delete));
        return stream;
    }
}
