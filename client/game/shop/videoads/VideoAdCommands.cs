/*
 * Declares the commands for starting the ad network and showing an ad.
 */
namespace Tessary.Client.Game.Shop.VideoAds;

[Unbuilt]
public sealed class VideoAdInitializeAdNetworkCommand : Command;

[Unbuilt]
public sealed class VideoAdShowVideoAdCommand : Command<IVideoAdContext>;
