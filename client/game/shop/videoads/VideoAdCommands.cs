namespace Tessary.Client.Game.Shop.VideoAds;

public sealed class VideoAdInitializeAdNetworkCommand : Command;

public sealed class VideoAdShowVideoAdCommand : Command<IVideoAdContext>;
