/*
 * Describes for which feature a video is watched and builds the server messages for its end.
 * VideoAdController asks for a finish context when the ad network grants the reward, and for a
 * bypass context when no ad is available. The records for particular features return derived
 * message types that add their own data, such as a technology or a battle unit, so the controller
 * needs no case for each feature.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Shop.Videos;

/// <summary>The feature for which the player watches a video, and the data that the server needs for it.</summary>
public interface IVideoAdContext
{
    /// <summary>
    /// Used when no video could be played, so it takes no provider.
    /// </summary>
    VideoAdBypassContextVO GetBypassContextVO(string adId);

    /// <summary>
    /// The provider is the name that the ad network reports with the reward.
    /// </summary>
    VideoAdFinishContextVO GetFinishContextVO(string adId, string provider);

    VideoAdFeature GetFeature();
}

/// <summary>
/// For features whose messages need nothing beyond the ad id. The caller chooses the feature,
/// whereas the other contexts fix it.
/// </summary>
public sealed record DefaultVideoAdContext(VideoAdFeature Feature) : IVideoAdContext
{
    public VideoAdBypassContextVO GetBypassContextVO(string adId) =>
        new() { adId = adId, reason = VideoAdConstants.BYPASS_REASON_ADS_NOT_AVAILABLE };

    public VideoAdFinishContextVO GetFinishContextVO(string adId, string provider) => new() { adId = adId, provider = provider };

    public VideoAdFeature GetFeature() => Feature;
}

public sealed record ResearchKpVideoAdContext(string TechId) : IVideoAdContext
{
    /// <summary>
    /// The derived type is returned as its base type, so the technology id travels along without
    /// the controller knowing about it.
    /// </summary>
    public VideoAdBypassContextVO GetBypassContextVO(string adId) => new VideoAdResearchKpBypassContextVO
    {
        adId = adId,
        reason = VideoAdConstants.BYPASS_REASON_ADS_NOT_AVAILABLE,
        techId = TechId,
    };

    public VideoAdFinishContextVO GetFinishContextVO(string adId, string provider) =>
        new VideoAdResearchKpFinishContextVO { adId = adId, provider = provider, techId = TechId };

    public VideoAdFeature GetFeature() => VideoAdFeature.ResearchKp;
}

public sealed record BuildersBonusVideoAdContext(ResourceType ResourceType) : IVideoAdContext
{
    public VideoAdBypassContextVO GetBypassContextVO(string adId) =>
        new() { adId = adId, reason = VideoAdConstants.BYPASS_REASON_ADS_NOT_AVAILABLE };

    /// <summary>
    /// The resource is sent as text, the same form in which VideoAdDataProvider compares a bonus
    /// config with the owner of the running effect.
    /// </summary>
    public VideoAdFinishContextVO GetFinishContextVO(string adId, string provider) =>
        new VideoAdBuildersBonusFinishContextVO { adId = adId, provider = provider, resourceId = ResourceType.ToString() };

    public VideoAdFeature GetFeature() => VideoAdFeature.BuildersBonus;
}

/// <summary>
/// Keeps the battle unit from the moment the video was requested, so that both outcomes refer to
/// the same unit.
/// </summary>
public sealed record VitalitySurgeVideoAdContext(BattleUnitTargetVO BattleResult) : IVideoAdContext
{
    public VideoAdBypassContextVO GetBypassContextVO(string adId) => new VideoAdVitalitySurgeBypassContextVO
    {
        adId = adId,
        reason = VideoAdConstants.BYPASS_REASON_ADS_NOT_AVAILABLE,
        battleUnitTarget = BattleResult,
    };

    public VideoAdFinishContextVO GetFinishContextVO(string adId, string provider) =>
        new VideoAdVitalitySurgeFinishContextVO { adId = adId, provider = provider, battleUnitTarget = BattleResult };

    public VideoAdFeature GetFeature() => VideoAdFeature.VitalitySurge;
}
