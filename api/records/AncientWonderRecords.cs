/*
 * Data holders for ancient wonders, their phases, and the knowledge points put into them.
 * AbstractPhaseVO has the fields common to phases, and ResearchPhaseVO and RunesPhaseVO add their
 * own. Since __class__ reads the runtime type, a ResearchPhaseVO held in an AbstractPhaseVO
 * variable still reports "ResearchPhaseVO".
 */
#nullable disable

namespace Tessary.Api.Records;

/// <summary>The phase that a player's ancient wonder is currently in.</summary>
public class AbstractPhaseVO : AbstractVO
{
    public int playerId;
    public string entityBaseName;
    public bool isFavourite;
    public string resourceId;
}

/// <summary>
/// Derives from the phase class although it also contains a list of phases, so a type test for
/// AbstractPhaseVO matches this container too.
/// </summary>
public sealed class OtherPlayerAncientWondersVO : AbstractPhaseVO
{
    public List<CityMapEntityVO> cityMapEntities;
    public List<CityEntityVO> cityEntities;
    /// <summary>
    /// Typed by the base class, which is not declared abstract. Test for ResearchPhaseVO or
    /// RunesPhaseVO before reading fields specific to a phase.
    /// </summary>
    public List<AbstractPhaseVO> ancientWonderPhases;
    public BasePlayerVO playerInfo;
}

public sealed class ResearchPhaseVO : AbstractPhaseVO
{
    public int investedKnowledgePoints, requiredKnowledgePoints;
    public List<ResearchContributionVO> contributions;
    public int receiverKpLimit;
}

public sealed class RunesPhaseVO : AbstractPhaseVO { public int runesMask, insertionCost; }

public sealed class AncientWonderContributionVO : AbstractVO
{
    public PlayerVO owner;
    public int contributedKPs, cityEntityId;
    public string ancientWonderId;
    public int totalInvestedKPs, requiredKPs;
    public ResearchContributionRewardVO reward;
}

public sealed class PackageVO : AbstractVO { public int id; public CityResourceVO cost, costIncreasePerPurchase, gain, gainMax; }

/// <summary>Says where bought knowledge points go, such as to an ancient wonder.</summary>
public class PurchasablePackageDataVO : AbstractVO;

public sealed class AncientWonderKnowledgePointsDataVO : PurchasablePackageDataVO
{
    public int ownerPlayerId;
    public string baseName;
}

public sealed class ResearchContributionRewardVO : AbstractVO { public string icon; public List<RewardVO> rewards; }

public sealed class ResearchContributionVO : AbstractVO
{
    public int rank;
    public PlayerVO player;
    public int knowledgePoints;
    public ResearchContributionRewardVO reward;
}
