/*
 * Carries the state of a tournament: progress in the provinces, contributors with scores, rewards
 * and ranking. Several types extend the world map's province and battle types with tournament
 * values, so code written for those base types accepts them too. The rest derive straight from
 * AbstractVO and are plain holders.
 */
#nullable disable

namespace Tessary.Api.Records;

public sealed class ProvinceProgressVO : AbstractVO
{
    /// <summary>
    /// q and r together locate the province; requests such as RequestBattlefieldServiceStart take
    /// the pair in the other order, r first, and both are ints, so a swap compiles.
    /// </summary>
    public int encounters, level, number, q, r;
    public List<RewardVO> rewards;
    public int upgradeTime;
}

public sealed class ProvincesOverviewVO : AbstractVO { public int maxEncounters; public List<ProvinceProgressVO> provinces; }

public sealed class TournamentBattleLocationInformationVO : BattleLocationInformationVO { public int squadSize; }

public sealed class TournamentBattleTypeVO : AbstractBattleTypeVO;

public sealed class TournamentContributorVO : AbstractVO { public BasePlayerVO player; public int score, trophyGoblets; }

public sealed class TournamentOverviewVO : AbstractVO
{
    /// <summary>
    /// Plain strings, while contributors carry a whole BasePlayerVO, so the two lists can't be
    /// handled by the same code.
    /// </summary>
    public List<string> nonParticipants;
    public List<TournamentContributorVO> contributors;
    public List<RewardVO> rewards;
    public SeasonalEventPointsArchiveSpentVO pointsArchiveSpent;
}

/// <summary>
/// Adds provinceRewards beside the inherited encounterRewards; the two lists are separate, so a
/// reader that wants both has to read both.
/// </summary>
public sealed class TournamentProvinceEncountersVO : ProvinceEncountersVO
{
    public int playerSquadSize;
    public List<RewardVO> provinceRewards;
}

/// <summary>
/// Has two fields of TournamentProvinceVO but isn't related to it except through
/// AbstractProvinceVO, so an update is applied by copying values, not by a cast.
/// </summary>
public sealed class TournamentProvinceUpdateVO : AbstractProvinceVO { public int remainingTime, premiumCosts; }

public sealed class TournamentProvinceVO : GoodProvinceVO { public int level, number, remainingTime, premiumCosts; }

public sealed class TournamentRankingVO : PlayerRankingVO { public int reward; }
