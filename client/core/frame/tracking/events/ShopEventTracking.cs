/*
 * Reports the outcome of a purchase in the event's name, and the product, or a substitute text for
 * null.
 */
namespace Tessary.Client.Core.Frame.Tracking.Events;

public sealed class ShopEventTracking(ShopEventTracking.ShopEventTrackingType type, string? product)
    : CustomEvent($"Purchase_{type}", ("product", product ?? "no product passed"))
{
    public enum ShopEventTrackingType
    {
        Success,
        Error,
    }
}
