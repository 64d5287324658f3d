/*
 * Declares signals, without data of their own, for download errors, retries and disk space
 * changes.
 */
namespace Tessary.Client.Core.Content;

public sealed class AssetsDownloadErrorSignal : Signal<AssetsDownloadErrorSignal>;

public sealed class RetryAssetDownloadAfterErrorSignal : Signal<RetryAssetDownloadAfterErrorSignal>;

public sealed class DiskSpaceChangedSignal : Signal<DiskSpaceChangedSignal>;
