using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Core.Content.Strategies;

/// <summary>Names files of the server's manifest that the player needs, whether or not they are on the device.</summary>
public interface IDownloadStrategyHandler
{
    /// <summary>Those without which the required assets do not count as available.</summary>
    IReadOnlyList<IAssetFileDownloadInfo> GetForcedAssets();

    /// <summary>Those that a run of this behaviour must fetch.</summary>
    IReadOnlyList<IAssetFileDownloadInfo> GetForcedAssets(DownloadBehavior downloadBehavior);

    /// <summary>Those worth fetching in the background.</summary>
    IReadOnlyList<IAssetFileDownloadInfo> GetOptionalAssets();
}
