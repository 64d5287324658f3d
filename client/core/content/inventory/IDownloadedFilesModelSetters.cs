/*
 * Changes the record of cached bundle files: the whole list at once, or one file at a time.
 */
using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Core.Content.Inventory;

public interface IDownloadedFilesModelSetters
{
    void SetFileNames(IEnumerable<string> fileNames);

    void AddFileName(IAssetFileDownloadInfo fileInfo);

    /// <summary>Safe on any thread.</summary>
    void RemoveFileName(string fileName);
}
