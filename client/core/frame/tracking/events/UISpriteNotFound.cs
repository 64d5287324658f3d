/*
 * Reports a sprite that was not found, with null values sent as "null".
 */
namespace Tessary.Client.Core.Frame.Tracking.Events;

public sealed class UISpriteNotFound(string assetPath, string? bundleName, string? tag)
    : CustomEvent("UISpriteNotFound", ("assetPath", assetPath), ("bundleName", bundleName), ("tag", tag));
