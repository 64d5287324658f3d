/*
 * Plain data holders for multiplayer events and their waypoints, with no logic. Positions and
 * progress are separate records: WaypointPositionVO has coordinates and path, WaypointVO has
 * state, chests and points, and both carry a string id. Nullable checks are off, so the compiler
 * gives no warning about a null list.
 */
#nullable disable

namespace Tessary.Api.Records;

public sealed class MultiplayerEventContributionVO : AbstractVO { public List<string> contributors, notContributors; }

public sealed class MultiplayerEventVO : AbstractVO
{
    public int difficulty;
    public string state;
    public int guildEventRank;
    public string selectedPath;
    public List<StageRewardVO> stageRewards;
}

public sealed class StageRewardVO : AbstractVO { public List<RewardVO> rewards; }

public sealed class WaypointPositionVO : AbstractVO
{
    public string id, type, theme;
    public int x, y;
    public string path;
}

public sealed class WaypointPositionsComponentVO : AbstractStaticDataComponentVO { public List<WaypointPositionVO> positions; }

public sealed class WaypointVO : AbstractVO
{
    public string id;
    public List<string> chestIds;
    public string state;
    public int rankingPoints;
}
