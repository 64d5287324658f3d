namespace Tessary.Client.Game.Shop.VideoAds;

public sealed class VideoAdInitializeAdNetworkCommand : Command;
