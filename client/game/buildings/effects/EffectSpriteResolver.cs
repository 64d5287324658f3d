using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Buildings.Effects;

public interface IEffectSpriteResolver
{
    /// <summary>Returns null for an empty id, and a question mark if the icon does not exist or is not downloaded yet.</summary>
    Sprite? GetSpriteForEffectMetaData(string? iconId);
}

public sealed class EffectSpriteResolver(
    IBaseSpriteResolver sprites,
    IResourceSpriteResolver resources,
    IOwnPlayerModelDataProvider player,
    IEffectConfigTooltipSpriteResolver tooltips) : IEffectSpriteResolver
{
    public Sprite? GetSpriteForEffectMetaData(string? iconId)
    {
        if (string.IsNullOrEmpty(iconId))
            return null;
        var id = iconId is "population" or "population_boosted" ? $"{iconId}_{player.Race}" : iconId;
        return sprites.GetUiIcon(id)
            ?? sprites.GetUiIcon(SpriteProviderConstants.ICON_PREFIX + id)
            ?? sprites.GetUiIcon(IconNameOf(id, player.Race == Race.Humans ? "hb" : "eb"))
            ?? tooltips.GetIconIfAvailable(id)
            ?? ResourceIconOf(id);
    }

    private static string? IconNameOf(string id, string barracks) => id switch
    {
        "time_boosted" => "ui_icon_res_time_boost",
        "aw_hitpoints" => "ui_icon_hitpoints_boost",
        "goods_all_small" => "ui_good-overview-icon",
        "trader_fee_reduced" => "ui_icon_trader_fee_reduced",
        "trader_small" => "ui_icon_trader",
        "portal_production" => "ui_icon_good_production",
        "unit_1" => $"ui_icon_res_{barracks}_lm",
        "unit_2" => $"ui_icon_res_{barracks}_lr",
        "unit_3" => $"ui_icon_res_{barracks}_ma",
        "unit_4" => $"ui_icon_res_{barracks}_hm",
        "unit_5" => "ui_icon_res_eb_hr",
        _ => null,
    };

    // The id may belong to an effect, so this method must not create a resource type for an unknown id.
    private Sprite? ResourceIconOf(string id) => ResourceType.GetExistingResourceType(id) is { } type
        ? resources.GetSpriteForResource(type)
        : sprites.GetSpriteForName(SpriteProviderConstants.RESOURCE_ICON_PREFIX + id.ToLowerInvariant());
}
