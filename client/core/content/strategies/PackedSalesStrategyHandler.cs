using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Core.Content.Strategies;

/// <summary>The pictures of offers are never fetched ahead.</summary>
public sealed class PackedSalesStrategyHandler : AbstractDownloadHandler
{
    public override IReadOnlyList<IAssetFileDownloadInfo> GetOptionalAssets() => [];
}
