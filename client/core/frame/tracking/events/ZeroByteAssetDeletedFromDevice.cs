/*
 * Reports the name of an empty asset file that was deleted.
 */
namespace Tessary.Client.Core.Frame.Tracking.Events;

public sealed class ZeroByteAssetDeletedFromDevice(string fileName)
    : CustomEvent("AssetbundleFileFoundButEmpty", ("FileName", fileName));
