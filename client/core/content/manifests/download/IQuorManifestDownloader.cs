namespace Tessary.Client.Core.Content.Manifests.Download;

public interface IQuorManifestDownloader
{
    /// <summary>
    /// From <see cref="Download"/> until there is a manifest, from the network or the cache, or an unreadable one came.
    /// </summary>
    bool IsRunning { get; }

    void Download();
}
