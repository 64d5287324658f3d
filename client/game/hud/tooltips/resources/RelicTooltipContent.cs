/*
 * Describes one relic in a title and up to two rows. Init takes the relic's own resource type for
 * the title and the held amount, and the type of its good for the boost row. Name and amount come
 * from the resource model, while the percentage comes from the RelicBoost.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Engine.Ui.Tooltips.Rows;
using Tessary.Client.Game.Model.Relics;
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.Hud.Tooltips.Resources;

/// <summary>How many of a relic the player has, and what they add to the production of its good.</summary>
public sealed class RelicTooltipContent : TooltipContentWithParamMediator<RelicBoost>
{
    [Wired]
    private readonly Text title = null!;

    [Wired]
    private readonly TooltipInfoRowView held = null!, boost = null!;

    [Inject]
    private readonly IResourceModelDataProvider resources = null!;

    [Inject]
    private readonly IResourceSpriteResolver sprites = null!;

    public override void Init(RelicBoost relicBoost)
    {
        var (type, good) = (relicBoost.Relic.RelicResourceType, relicBoost.Relic.GoodResourceType);
        title.Text = resources.GetResourceNameForResourceType(type);
        held.SetInfoRow(new(null, sprites.GetSpriteForResource(type), resources.GetResourceByType(type).AsFormattedAmount()));
        // A relic without a good has nothing to boost, so its row is hidden and not filled.
        // Setting the state in both cases also brings the row back if a later relic has a good.
        boost.Node.SetActive(good is not null);
        if (good is not null)
            boost.SetInfoRow(new(null, sprites.GetSpriteForResource(good), relicBoost.BoostPercentage.AsPercentageAmount(true)));
    }
}
