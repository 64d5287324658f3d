namespace Tessary.Client.Core.Content.Manifests;

/// <summary>A file that a manifest lists.</summary>
public interface IAssetFileDownloadInfo
{
    /// <summary>
    /// The file's name on the content network and in the cache. A changed file needs a new name, because cached files are
    /// recognized by their names alone.
    /// </summary>
    string FileName { get; }

    long FileSizeInBytes { get; }

    /// <summary>The checksum of the whole file, if the manifest contains one.</summary>
    string? Sha256 { get; }

    AssetFileDownloadDetails DownloadDetails { get; set; }
}
