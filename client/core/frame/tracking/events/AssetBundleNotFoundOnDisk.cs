/*
 * Reports a missing bundle file by both its reference name and its file name.
 */
namespace Tessary.Client.Core.Frame.Tracking.Events;

public sealed class AssetBundleNotFoundOnDisk(string assetReferenceName, string fileName)
    : CustomEvent("Assetbundle File not found on disk", ("AssetReferenceName", assetReferenceName), ("FileName", fileName));
