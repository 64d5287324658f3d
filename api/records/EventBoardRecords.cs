/*
 * Data holders for event boards: merge boards, shuffled packages, tile grids and challenges.
 * Static setup, such as chains, tools and slots, sits in component records that derive from
 * AbstractStaticDataComponentVO, while MergeEventVO, ShuffleEventVO and TileEventVO hold the state
 * of a board. The records refer to each other by string ids, and no class here resolves or checks
 * them.
 */
#nullable disable

namespace Tessary.Api.Records;

/// <summary>
/// Holds just the type text. Each subclass declares its own value as a bool, int or string, so
/// there is no value to read through the base; match the subclass first.
/// </summary>
public class AbstractToolConstraintVO : AbstractVO { public string type; }

public sealed class TileEventToolBoolConstraintVO : AbstractToolConstraintVO { public bool value; }

public sealed class TileEventToolIntConstraintVO : AbstractToolConstraintVO { public int value; }

public sealed class TileEventToolStringConstraintVO : AbstractToolConstraintVO { public string value; }

public sealed class ChainVO : AbstractVO
{
    public string id, name, description;
    public List<string> links;
    public string subtype;
}

public sealed class ChallengeConfigComponentVO : AbstractStaticDataComponentVO
{
    public string id, name;
    public List<MilestoneVO> milestones;
    /// <summary>
    /// Slots carry a typeId and types an id, both strings. A lookup from slot to type has to allow
    /// for no match.
    /// </summary>
    public List<SlotVO> slots;
    public List<SlotTypeVO> types;
}

/// <summary>
/// The list is a sequence, so sorting it or removing duplicates changes its meaning. A missing
/// width is 0 and must not be used as a divisor.
/// </summary>
public sealed class MergeCellOrderComponentVO : AbstractStaticDataComponentVO { public int width; public List<int> order; }

public sealed class MergeChainsComponentVO : AbstractStaticDataComponentVO { public List<ChainVO> chains; }

/// <summary>
/// Located by one position number, whereas TileEventCellVO uses x and y, so code for one kind of
/// board cannot address the other's cells.
/// </summary>
public sealed class MergeEventCellVO : AbstractVO { public int position; public string content; }

public sealed class MergeEventOrderVO : AbstractVO { public int remainingTime; public string state, chestId; }

public sealed class MergeEventVO : AbstractVO { public List<MergeEventOrderVO> orders; public List<MergeEventCellVO> cells; }

public sealed class MergeableVO : AbstractVO { public string id, name; }

public sealed class MergeablesComponentVO : AbstractStaticDataComponentVO
{
    public string subtype;
    public List<MergeableVO> mergeables;
}

public sealed class MilestoneVO : AbstractVO { public int effortNeeded; public RewardVO reward; }

public sealed class ShuffleEventPackageVO : AbstractVO
{
    public RewardVO reward;
    public string state;
    public List<string> modifiers;
}

public sealed class ShuffleEventVO : AbstractVO
{
    public bool canShuffle;
    public List<ShuffleEventPackageVO> packages;
    /// <summary>
    /// One price for the whole board, not one for each package, so a change here affects every
    /// entry in packages.
    /// </summary>
    public CityResourceVO openPackageCosts;
    public bool doubleRewardActive;
    public RewardVO dailyReward;
    public int shuffleCount;
    public List<RewardVO> additionalPackageRewards;
}

public sealed class SlotTypeVO : AbstractVO { public string id, title, icon; }

public sealed class SlotVO : AbstractVO
{
    public string typeId, subType;
    public int medals, position;
    public string title, icon;
    public List<string> baseNames;
}

/// <summary>
/// Has a list of rewards for a coordinate, while TileEventCellVO has a single reward that can be
/// null.
/// </summary>
public sealed class TileEventCellRewardVO : AbstractVO { public int x, y; public List<RewardVO> rewards; }

public sealed class TileEventCellVO : AbstractVO
{
    public int x, y;
    public RewardVO reward;
    public bool isActive;
    public string state, assetName;
    public bool isRevealed;
}

public sealed class TileEventToolVO : AbstractVO
{
    public string id;
    /// <summary>
    /// Two independent lists that may mix bool, int and string constraints. Each can be null, and a
    /// loop over a null list throws.
    /// </summary>
    public List<AbstractToolConstraintVO> targetConstraints, selectionConstraints;
}

public sealed class TileEventToolsComponentVO : AbstractStaticDataComponentVO { public List<TileEventToolVO> tools; }

public sealed class TileEventVO : AbstractVO { public List<TileEventCellVO> cells; }
