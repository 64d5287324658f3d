/*
 * Describes inventory items, the spells and kits a player can own, and the targets an item can be
 * used on. Two small hierarchies carry the parts that vary: the properties list of an
 * InventoryItemVO, and TargetVO with a subclass for each kind of target. Both base classes declare
 * no fields, so code has to check the runtime type before it can read a value.
 */
#nullable disable

namespace Tessary.Api.Records;

public class AbstractInventoryItemPropertyVO : AbstractVO;

public sealed class ChapterBasedInventoryItemPropertyVO : AbstractInventoryItemPropertyVO { public int chapter; }

public sealed class InventoryItemEvoBuildingPropertyVO : AbstractInventoryItemPropertyVO { public int stage; }

public sealed class InventoryItemVO : AbstractVO
{
    public int id, amount;
    public string type, subtype;
    public bool isNew;
    public int changedAt;
    public List<AbstractInventoryItemPropertyVO> properties;
}

public sealed class ItemVO : AbstractVO
{
    public string id;
    public int rarity;
    public string name, description;
    public int effectConfigId, level, spellFragments;
}

public sealed class RewardSelectionKitVO : AbstractVO
{
    public string id, name, description;
    public int rarity, spellFragments;
    public string iconId;
    public List<RewardVO> rewards;
    public string type;
}

public sealed class SpellVO : AbstractVO
{
    public string id;
    public int effectConfId;
    public string name, description, targetDescription, effectDescription, assetName;
    public int order;
    public bool global, stackable;
    public int spellFragments;
}

/// <summary>The target on which the player uses an item.</summary>
public class TargetVO : AbstractVO;

public sealed class BattleUnitTargetVO : TargetVO { public int battleId, wave, unitId; }

public sealed class BuildingTargetVO : TargetVO { public int entityId, ownerId; }

/// <summary>
/// Needs no fields, because the type alone names the target.
/// </summary>
public sealed class CraftingTargetVO : TargetVO;

public sealed class MerchantTargetVO : TargetVO { public int merchantId; }

/// <summary>
/// Repeats the coordinate pair of AbstractProvinceVO without deriving from it; there r is the
/// column and q the row, so take care not to swap them when copying.
/// </summary>
public sealed class ProvinceTargetVO : TargetVO { public int r, q; }

public sealed class SpireGateTargetVO : TargetVO;
