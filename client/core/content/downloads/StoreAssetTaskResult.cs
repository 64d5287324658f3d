/*
 * Carries the outcome of one attempt to store a file, which counts as stored only if it matched
 * its manifest and writing raised no exception.
 */
using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Core.Content.Downloads;

public sealed record StoreAssetTaskResult(string Path, IAssetFileDownloadInfo AssetFileDownloadInfo, bool MatchesManifest)
{
    /// <summary>Why the file could not be written.</summary>
    public Exception? Exception { get; init; }

    public bool IsStored => MatchesManifest && Exception is null;
}
