namespace Tessary.Client.Game.Shop.VideoAds;

/// <summary>What a video ad is watched for.</summary>
public interface IVideoAdContext
{
    VideoAdFeature GetFeature();
}
