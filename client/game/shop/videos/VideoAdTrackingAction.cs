/*
 * Names what tracking can report about a video ad.
 */
namespace Tessary.Client.Game.Shop.Videos;

public enum VideoAdTrackingAction
{
    See,
    Dismiss,
    Error,
}
