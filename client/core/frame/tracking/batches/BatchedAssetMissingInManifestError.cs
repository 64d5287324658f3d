/*
 * Collects the names of missing assets through ReportDelayed of the base class, and records them
 * as one error text once the delay has passed without another report.
 */
using System.Text;
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Content.Inventory;

namespace Tessary.Client.Core.Frame.Tracking.Batches;

/// <summary>Records one error that lists the missing assets of the city.</summary>
public sealed class BatchedAssetMissingInManifestError(IAllAssetsProvider assets, IServerAssetsModel serverAssets)
    : AbstractBatchedError<string>
{
    protected override void AddReportingFor(string target)
    {
        // A repeated name is listed once, but it still restarts the delay.
        if (!BatchedData.Contains(target))
            BatchedData.Add(target);
    }

    protected override void InternalLog()
    {
        var text = new StringBuilder($"Batched reporting of {BatchedData.Count} assets that are missing: \n");
        foreach (var name in BatchedData)
        {
            // Both lookups describe the moment of recording, not the moment when the asset was
            // reported.
            text.Append($"{name}, Had asset in manifest? {serverAssets.HasAssetInManifest(name)}, ");
            text.AppendLine($"Asset already downloaded? {assets.HasAnyAsset(name)}");
        }

        // The text is complete by now, so a failure reported from here on starts a new batch.
        BatchedData.Clear();
        ErrorTracking.RecordException("AssetMissingInManifest", text.ToString());
    }
}
