using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Shop.Videos;

/// <summary>What a video is watched for, and what the server needs to know of it.</summary>
public interface IVideoAdContext
{
    VideoAdBypassContextVO GetBypassContextVO(string adId);

    VideoAdFinishContextVO GetFinishContextVO(string adId, string provider);

    VideoAdFeature GetFeature();
}
