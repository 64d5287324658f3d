/*
 * Holds lists of rankings and single ranks. Entries are typed as RankingVO, so player and guild
 * rows fit the same list and a reader must test the type to reach their extra fields.
 */
#nullable disable

namespace Tessary.Api.Records;

public sealed class CurrentRankVO : AbstractVO { public string rankingType; public RankingVO currentRank; }

public sealed class RankingListVO : AbstractVO
{
    public int length;
    public List<RankingVO> rankings;
    public int pageIndex;
    public string category;
}

public sealed class RankingOverviewVO : AbstractVO { public string category; public int score; }

public class RankingVO : AbstractVO { public int rank, points; }

public class PlayerRankingVO : RankingVO { public BasePlayerVO player; public GuildExtendedInfoVO guildInfo; }
