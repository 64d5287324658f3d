using Tessary.Client.Core.Content.Inventory;

namespace Tessary.Client.Core.Content.Cleanup;

/// <param name="FailedFileName">The last file that could not be deleted.</param>
internal sealed record CleanupBackgroundTaskResult(
    int NumberOfFiles, string? FailedFileName = null, Exception? ErrorException = null);

/// <summary>
/// Deletes the given files. Files that cannot be deleted stay in the list of cached files, and the next cleanup tries again.
/// </summary>
internal sealed class CleanupDiskBackgroundTask(
    List<string> filesToDelete, string cacheDir, IDownloadedFilesModelSetters downloadedFiles,
    Action<CleanupBackgroundTaskResult> callback)
    : AbstractCallbackBackgroundTask<CleanupBackgroundTaskResult>(callback)
{
    public override CleanupBackgroundTaskResult DoBackgroundWork()
    {
        var result = new CleanupBackgroundTaskResult(filesToDelete.Count);
        foreach (var name in filesToDelete)
        {
            try
            {
                var path = Path.Combine(cacheDir, name);
                if (Path.Exists(path))
                    File.Delete(path);
                downloadedFiles.RemoveFileName(name);
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                result = result with { FailedFileName = name, ErrorException = exception };
            }
        }

        return result;
    }
}
