/*
 * Describes the Spire map as a graph and what lies on it. SpireMapPointVO is a node with a
 * position and links to other points, SpireWaypointsVO gives the path between two points, and
 * crystals and chests add rewards. The mapId string ties these parts to a map. Changing state is
 * kept apart in SpireMapPointStateVO and SpireMysteryChestVO, which refer to a point or a chest
 * location by number.
 */
#nullable disable

namespace Tessary.Api.Records;

public sealed class CrystalVO : AbstractVO
{
    public int level, pointId;
    public List<RewardVO> rewards;
    public int orbsNeeded, guildXP;
}

/// <summary>
/// Has the same fields as SpireCrystalRewardsComponentVO, but that one is a static data component
/// and this one is not.
/// </summary>
public sealed class CrystalsVO : AbstractVO { public string mapId; public List<CrystalVO> crystals; }

public sealed class MysteryChestPointVO : AbstractVO { public string mapId; public int chestId, x, y, z; }

public sealed class SpireCrystalRewardsComponentVO : AbstractStaticDataComponentVO
{
    public string mapId;
    public List<CrystalVO> crystals;
}

public sealed class SpireItemComponentVO : AbstractStaticDataComponentVO { public string itemId, subtype; }

public sealed class SpireLevelsComponentVO : AbstractStaticDataComponentVO { public List<SpireMapLevelVO> levels; }

public sealed class SpireMapComponentVO : AbstractStaticDataComponentVO { public List<SpireMapPointVO> points; }

public sealed class SpireMapLevelVO : AbstractVO
{
    public string id;
    public int level;
    public string mapId, name, assetId;
}

public sealed class SpireMapPointStateVO : AbstractVO { public int pointId; public string state; }

public sealed class SpireMapPointVO : AbstractVO
{
    public int id, level;
    public string mapId;
    public int stage;
    public string type, size, assetId, reward;
    /// <summary>
    /// Holds ids and not objects, so to follow a link, look up the point with that id.
    /// </summary>
    public List<int> connections;
    /// <summary>
    /// Points have a z, while the waypoints between them have just x and y.
    /// </summary>
    public int x, y, z;
    public bool isFirst, isLast;
    public string bubbleText;
    public int orbs;
}

public sealed class SpireMapVO : AbstractVO { public string id; public List<SpireMapLevelVO> levels; }

public sealed class SpireMysteryChestVO : AbstractVO { public int chestLocationId; public string rarity, state, rewardId; }

public sealed class SpireMysteryChestsComponentVO : AbstractStaticDataComponentVO { public List<MysteryChestPointVO> chests; }

public sealed class SpireWaypointVO : AbstractVO
{
    public int x, y;
    public double duration;
    public string easing;
}

public sealed class SpireWaypointsComponentVO : AbstractStaticDataComponentVO { public List<SpireWaypointsVO> waypoints; }

public sealed class SpireWaypointsVO : AbstractVO
{
    public string mapId;
    /// <summary>
    /// The pair has a direction: a path from 4 to 5 is a different entry from one that leads from 5
    /// to 4.
    /// </summary>
    public int fromPointId, toPointId;
    public List<SpireWaypointVO> waypoints;
}
