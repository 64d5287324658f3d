using System.Text;

namespace Tessary.Client.Core.Frame.Files;

public static class TextUtils
{
    /// <summary>
    /// Returns the text of a file, or null if the file is missing or cannot be read. Can be called on any thread.
    /// </summary>
    public static string? ReadText(string path)
    {
        try
        {
            return File.ReadAllText(path);
        }
        catch (Exception exception) when (exception is FileNotFoundException or DirectoryNotFoundException)
        {
            ErrorTracking.Log($"file at path {path} does not exist");
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or ArgumentException)
        {
            ErrorTracking.RecordException("ReadingFileFailed", $"reading at path {path} failed", exception);
        }

        return null;
    }

    /// <summary>Writes the whole file. If the program crashes meanwhile, the old content is still there.</summary>
    public static void WriteTextContentsToPath(string path, string text) => WholeFile.Write(path, Encoding.UTF8.GetBytes(text));
}
