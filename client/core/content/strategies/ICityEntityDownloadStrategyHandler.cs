using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Core.Content.Strategies;

public interface ICityEntityDownloadStrategyHandler : IDownloadStrategyHandler
{
    /// <summary>The files of all assets that do not ship with the client, except the optional ones.</summary>
    IReadOnlyList<IAssetFileDownloadInfo> GetStaticAssets();
}
