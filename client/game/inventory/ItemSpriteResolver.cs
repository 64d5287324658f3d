/*
 * Turns the id of an item configuration into the name of a picture and fetches that picture.
 * NameOf strips the id's final digits and finds the name by prefix or in a map. The big variant
 * may add the player's race to the name, and the small one builds a different path. Without a
 * name, both use Fallback.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Core.Content.Sprites.Resolvers;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Inventory;

public interface IItemSpriteResolver
{
    Sprite? GetInstantItemIcon(IInstantItem item);

    /// <summary>If the item has no picture, reports an error and returns the picture of a question mark.</summary>
    Sprite? GetBigSpriteForItemConfig(IItemConfig? config);

    Sprite? GetSmallSpriteForItemConfig(IItemConfig? config);
}

public sealed class ItemSpriteResolver(IBaseSpriteResolver sprites, IOwnPlayerModelDataProvider player) : IItemSpriteResolver
{
    private const string EvolutionPrefix = "INS_EVO_";

    private static readonly HashSet<string> LargeIconRaceSpecificNames = ["unit_lm", "unit_lr", "unit_ma", "unit_hm", "unit_hr"];

    /// <summary>
    /// The keys are ids without their final digits, so the underscore before the digits belongs to
    /// the key. A key must equal the whole remaining id, not just its beginning.
    /// </summary>
    private static readonly Dictionary<string, string> ItemConfigNameMap = new()
    {
        ["INS_TR_AMT_"] = "tr_amt",
        ["INS_RF_SPL_"] = "rf_spl",
        ["INS_RF_CN_"] = "rf_cn",
        ["INS_EX_"] = "exp_map",
        ["INS_KP_AW_"] = "kp_aw",
        ["INS_RS_"] = "rs",
        ["INS_RF_GRR_"] = "rf_grr",
        ["INS_UNIT_LM_"] = "unit_lm",
        ["INS_UNIT_LR_"] = "unit_lr",
        ["INS_UNIT_MA_"] = "unit_ma",
        ["INS_UNIT_HM_"] = "unit_hm",
        ["INS_UNIT_HR_"] = "unit_hr",
        ["INS_UNIT_MC_LM_"] = "unit_lm_mercenarycamp",
        ["INS_UNIT_MC_LR_"] = "unit_lr_mercenarycamp",
        ["INS_UNIT_MC_MA_"] = "unit_ma_mercenarycamp",
        ["INS_UNIT_MC_HM_"] = "unit_hm_mercenarycamp",
        ["INS_UNIT_MC_HR_"] = "unit_hr_mercenarycamp",
        ["INS_UNIT_TG_LM_"] = "unit_lm_traininggrounds",
        ["INS_UNIT_TG_LR_"] = "unit_lr_traininggrounds",
        ["INS_UNIT_TG_MA_"] = "unit_ma_traininggrounds",
        ["INS_UNIT_TG_HM_"] = "unit_hm_traininggrounds",
        ["INS_UNIT_TG_HR_"] = "unit_hr_traininggrounds",
        ["INS_REV_SQD_"] = "rev_sqd",
        ["INS_REV_VIDEOAD_SQD"] = "videoads",
    };

    public Sprite? GetInstantItemIcon(IInstantItem item) => GetBigSpriteForItemConfig(item.ItemConfig);

    public Sprite? GetBigSpriteForItemConfig(IItemConfig? config)
    {
        if (NameOf(config) is not { } name)
            return Fallback(config);
        // Only the five plain unit names get a race, so "INS_UNIT_LM_5" becomes "unit_lm" and then
        // "unit_lm_elves" or "unit_lm_humans", while "unit_lm_mercenarycamp" stays as it is.
        if (LargeIconRaceSpecificNames.Contains(name))
            name += player.Race == Race.Elves ? "_elves" : "_humans";
        return sprites.GetSpriteWithErrorTracking("ui/items/ui_icon_instantitem_" + name) ?? Fallback(config);
    }

    /// <summary>
    /// The race is not added here, and Fallback covers only an item without a name: the result of
    /// the sprite lookup is returned unchanged.
    /// </summary>
    public Sprite? GetSmallSpriteForItemConfig(IItemConfig? config) => NameOf(config) is { } name
        ? sprites.GetSpriteForName(
            $"{SpriteProviderConstants.RESOURCE_ICON_PREFIX}{SpriteProviderConstants.INSTANT_ITEM_ID_PREFIX}_{name}")
        : Fallback(config);

    // Removes the digits at the end of the id, because items that differ only in these digits share a picture.
    private static string? NameOf(IItemConfig? config)
    {
        var type = config?.Id?.TrimEnd(SpriteProviderConstants.NUMERALS.ToCharArray()) ?? "";
        // Evolution items need no entry in the map, because their name comes from the id itself:
        // "INS_EVO_AB" gives "evo_ab". Other types that are not in the map give null.
        return type.StartsWith(EvolutionPrefix, StringComparison.Ordinal)
            ? "evo_" + type[EvolutionPrefix.Length..].ToLowerInvariant()
            : ItemConfigNameMap.GetValueOrDefault(type);
    }

    /// <summary>
    /// The general fallback sprite is used only if the report itself returns no sprite.
    /// </summary>
    private Sprite? Fallback(IItemConfig? config) =>
        MissingSprite.Report("CouldNotFindSpriteForItem", $"Could not find sprite name for item config type: {config}")
        ?? sprites.GetFallbackSprite();
}
