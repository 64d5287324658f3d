/*
 * Keeps the names of the cached files in memory, so that lookups need no disk access.
 * DownloadedAssetsController supplies the first listing through SetFileNames; after that, names
 * are added and removed singly. Listing and adding each fire a signal, but removing does not.
 */
using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Core.Content.Inventory;

/// <summary>The bundle files in the cache folder.</summary>
public interface IDownloadedFilesDataProvider
{
    /// <summary>Returns a copy of the list.</summary>
    List<string> GetFileNames();

    bool IsInitialized();

    /// <summary>Returns false for every name until the files in the folder have been listed.</summary>
    bool HasFileName(string fileName);
}

public interface IDownloadedFilesModelSetters
{
    void SetFileNames(IEnumerable<string> fileNames);

    void AddFileName(IAssetFileDownloadInfo fileInfo);

    /// <summary>Safe on any thread.</summary>
    void RemoveFileName(string fileName);
}

public sealed class DownloadedFilesModel(
    DownloadedFilesOnDiskCheckedSignal.Trigger downloadedFilesCheckedTrigger,
    SingleAssetFileDownloadedSignal.Trigger singleFileDownloadedTrigger)
    : IDownloadedFilesDataProvider, IDownloadedFilesModelSetters
{
    /// <summary>
    /// Guards the set, which is replaced as well as changed in place, so each access to it must
    /// hold this lock.
    /// </summary>
    private readonly Lock gate = new();
    private HashSet<string> fileNames = [];
    private bool isInitialized;

    public bool IsInitialized() => isInitialized;

    public List<string> GetFileNames()
    {
        lock (gate)
            return [.. fileNames];
    }

    public bool HasFileName(string fileName)
    {
        lock (gate)
            return isInitialized && fileNames.Contains(fileName);
    }

    public void SetFileNames(IEnumerable<string> fileNames)
    {
        lock (gate)
        {
            this.fileNames = [.. fileNames];
            isInitialized = true;
        }

        // Fired after the lock is released, so that listeners do not keep other threads waiting
        // for the set.
        downloadedFilesCheckedTrigger.Fire();
    }

    public void AddFileName(IAssetFileDownloadInfo fileInfo)
    {
        // A name that is already present leaves the set unchanged, but the signal below still
        // fires.
        lock (gate)
            fileNames.Add(fileInfo.FileName);
        singleFileDownloadedTrigger.Fire(fileInfo);
    }

    public void RemoveFileName(string fileName)
    {
        lock (gate)
            fileNames.Remove(fileName);
    }
}
