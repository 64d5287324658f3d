namespace Tessary.Client.Core.Content.Manifests.Download;

public readonly record struct AssetDownloadError(string Message, AssetDownloadErrorType ErrorType);
