using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Relics;

namespace Tessary.Client.Game.Hud.TopBar;

/// <summary>Shows how many copies of a relic the player has found, and whether the relic already boosts production.</summary>
public sealed class RelicView : Component
{
    [Wired] private readonly Image icon = null!;
    [Wired] private readonly Text relicAmount = null!;
    [Wired] private readonly Node boost = null!;
    [Wired] private readonly RelicTooltip tooltip = null!;

    [Inject] private readonly IResourceSpriteResolver sprites = null!;

    public void SetRelic(RelicBoost relicBoost)
    {
        var relic = relicBoost.Relic;
        icon.Sprite = sprites.GetSpriteForResource(relic.RelicResourceType);
        relicAmount.Text = relic.Amount.AsFormattedAmount();
        boost.SetActive(relic.IsBoostingProduction);
        tooltip.SetParam(relicBoost);
    }
}
