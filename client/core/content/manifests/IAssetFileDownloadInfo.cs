namespace Tessary.Client.Core.Content.Manifests;

/// <summary>A file that a manifest lists.</summary>
public interface IAssetFileDownloadInfo
{
    /// <summary>
    /// On the content network and in the cache. Only the name tells whether a file is present: new content needs a new one.
    /// </summary>
    string FileName { get; }

    long FileSizeInBytes { get; }

    /// <summary>The digest of the whole file, if the manifest gives one.</summary>
    string? Sha256 { get; }

    AssetFileDownloadDetails DownloadDetails { get; set; }
}
