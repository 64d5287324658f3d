/*
 * Carries the data of video ads: offers with their limits, rewards, and contexts that report what
 * became of an ad. The contexts form a tree under VideoAdContextVO, which gives them the adId.
 * From there one branch adds a reason for a bypass and another adds the provider for a finish, and
 * their subclasses add the value that a certain feature needs.
 */
#nullable disable

namespace Tessary.Api.Records;

public sealed class VideoAdBuildersBonusConfigVO : AbstractVO
{
    public string featureId, resourceId;
    public double booster;
    public int effectConfigId, extendTime;
}

public sealed class VideoAdCityIncidentVO : AbstractVO
{
    public string incidentGiver, race, title, headline, description, accomplishedHeadline, accomplishedDescription;
    public int minChapter, maxChapter;
}

public class VideoAdContextVO : AbstractVO { public string adId; }

public class VideoAdBypassContextVO : VideoAdContextVO { public string reason; }

/// <summary>
/// The finish branch has its own type with a techId. The two share just VideoAdContextVO, so code
/// that needs the techId has to handle both types.
/// </summary>
public sealed class VideoAdResearchKpBypassContextVO : VideoAdBypassContextVO { public string techId; }

public sealed class VideoAdVitalitySurgeBypassContextVO : VideoAdBypassContextVO { public BattleUnitTargetVO battleUnitTarget; }

public sealed class VideoAdErrorContextVO : VideoAdContextVO { public string errorId, errorMessage; }

/// <summary>
/// Left unsealed because features extend it; a plain instance will do where adId and provider say
/// enough.
/// </summary>
public class VideoAdFinishContextVO : VideoAdContextVO { public string provider; }

public sealed class VideoAdBuildersBonusFinishContextVO : VideoAdFinishContextVO { public string resourceId; }

public sealed class VideoAdResearchKpFinishContextVO : VideoAdFinishContextVO { public string techId; }

public sealed class VideoAdVitalitySurgeFinishContextVO : VideoAdFinishContextVO { public BattleUnitTargetVO battleUnitTarget; }

public sealed class VideoAdTrackingContextVO : VideoAdContextVO { public string action; }

public sealed class VideoAdRewardVO : AbstractVO { public string featureId; public List<RewardVO> rewards; }

/// <summary>
/// Not a context: it declares an adId of its own, so it can't be passed where a VideoAdContextVO is
/// expected, and the id has to be copied into a new context.
/// </summary>
public sealed class VideoAdVO : AbstractVO
{
    public string featureId;
    public int remaining;
    public string adId;
    public int resetIn, limit;
}
