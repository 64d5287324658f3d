/*
 * Describes the research tree and the player's progress in it. ResearchTechnologyConfigVO is the
 * fixed part, with costs, rewards and links to other technologies by id. TechnologyVO is the
 * personal part and wraps a ResearchTechnologyProgressVO.
 */
#nullable disable

namespace Tessary.Api.Records;

public sealed class FocusMarkerTooltipVO : AbstractVO { public string id; public List<TooltipComponentVO> components; }

public sealed class ResearchGateVO : AbstractVO { public int completedProvinces; public CityResourceVO rewards; }

public sealed class ResearchTechnologyConfigVO : AbstractVO
{
    public string id, name, description, race;
    public int maxSP;
    public List<ResearchRewardVO> rewards;
    /// <summary>
    /// Stores links in both directions, so a new link has to be entered at both ends or walks up
    /// and down the tree will disagree.
    /// </summary>
    public List<string> childrenIds, parentIds;
    public ResearchGateVO gate;
    public CityResourceVO requirements;
    public int level;
    public string category;
    public int section;
    public double score;
    public int premiumMax;
    public double expectedProductionBoost;
    public string featureFlag, iconId, focusMarker;
}

public sealed class ResearchTechnologyProgressVO : AbstractVO
{
    public string tech_id;
    /// <summary>
    /// Is measured against maxSP of the matching config. The gate and the payment have flags of
    /// their own, so full points alone do not prove that either is done.
    /// </summary>
    public int currentSP;
    public bool gate_unlocked, is_paid;
}

public sealed class TechnologySectionVO : AbstractVO
{
    public string guestRace;
    public int index;
    public string description;
    public uint fontColor;
}

public sealed class TechnologyVO : AbstractVO
{
    public string id;
    public ResearchTechnologyProgressVO progress;
    public string boosted_good;
}

public sealed class TooltipComponentVO : AbstractVO { public string type, value; }
