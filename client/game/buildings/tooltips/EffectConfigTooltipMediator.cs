/*
 * Fills the bonus tooltip: Init splits the parameter into tooltip data and building, writes the
 * header, and creates one EffectConfigTooltipRowMediator per row, which works out its own icon and
 * value.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Hud.Tooltips;

namespace Tessary.Client.Game.Buildings.Tooltips;

/// <summary>A tooltip that explains one bonus of a building. The texts come from the server.</summary>
public sealed class EffectConfigTooltipMediator : TooltipContentWithParamMediator<BuildingBonusRowTooltipParam>
{
    [Wired] private readonly Image titleIcon = null!;
    [Wired] private readonly Text title = null!, description = null!;
    [Wired] private readonly Node container = null!;
    [Wired] private readonly Template effectSlotTemplate = null!;

    [Inject] private readonly IEffectConfigTooltipSpriteResolver sprites = null!;

    public override void Init(BuildingBonusRowTooltipParam param)
    {
        var (tooltip, building) = param;
        titleIcon.Sprite = sprites.GetIcon(tooltip.TitleIconId);
        // Hides the whole icon node if no sprite was found for the id.
        titleIcon.Node.SetActive(titleIcon.Sprite is not null);
        title.Text = tooltip.Title;
        description.Text = tooltip.Description;
        foreach (var row in tooltip.Rows)
        {
            // Created through Container because the row mediator gets its providers by injection
            // and Setup uses them at once.
            Container.Instantiate<EffectConfigTooltipRowMediator>(effectSlotTemplate, container)
                .Setup(row, tooltip.EffectConfigId, building);
        }
    }
}
