namespace Tessary.Client.Core.Content.Inventory;

/// <summary>The bundle files in the cache folder.</summary>
public interface IDownloadedFilesDataProvider
{
    /// <summary>A new list.</summary>
    List<string> GetFileNames();

    bool IsInitialized();

    /// <summary>False for every name until the folder has been listed.</summary>
    bool HasFileName(string fileName);
}
