using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Core.Content.Inventory;

public sealed class DownloadedFilesModel(
    DownloadedFilesOnDiskCheckedSignal.Trigger downloadedFilesCheckedTrigger,
    SingleAssetFileDownloadedSignal.Trigger singleFileDownloadedTrigger)
    : IDownloadedFilesDataProvider, IDownloadedFilesModelSetters
{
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
            (this.fileNames, isInitialized) = ([.. fileNames], true);
        downloadedFilesCheckedTrigger.Fire();
    }

    public void AddFileName(IAssetFileDownloadInfo fileInfo)
    {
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
