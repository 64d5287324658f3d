using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Core.Content.Strategies;

/// <summary>Selects files of the server's manifest that the player needs, whether or not they are on the device.</summary>
public interface IDownloadStrategyHandler
{
    /// <summary>The files that the download screen waits for.</summary>
    IReadOnlyList<IAssetFileDownloadInfo> GetForcedAssets();

    /// <summary>The files that a foreground or background download must include.</summary>
    IReadOnlyList<IAssetFileDownloadInfo> GetForcedAssets(DownloadBehavior downloadBehavior);

    /// <summary>The files that are worth downloading in the background.</summary>
    IReadOnlyList<IAssetFileDownloadInfo> GetOptionalAssets();
}
