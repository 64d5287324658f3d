/*
 * Lists the tracked ad events: seen, dismissed or failed.
 */
namespace Tessary.Client.Game.Shop.VideoAds;

public enum VideoAdTrackingAction
{
    See,
    Dismiss,
    Error,
}
