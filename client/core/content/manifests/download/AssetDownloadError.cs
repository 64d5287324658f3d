/*
 * Pairs an error message with a broad cause, compared by value.
 */
namespace Tessary.Client.Core.Content.Manifests.Download;

public enum AssetDownloadErrorType
{
    GENERAL,
    NOT_ENOUGH_DISK_SPACE,
    NO_CONNECTION,
}

public readonly record struct AssetDownloadError(string Message, AssetDownloadErrorType ErrorType);
