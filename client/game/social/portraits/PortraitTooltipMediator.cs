/*
 * Fills a portrait tooltip with the sprite from its parameter.
 */
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Social.Portraits;

public sealed record PortraitTooltipParam(IPortraitConfig PortraitConfig, Sprite? PortraitSprite);

public sealed class PortraitTooltipMediator : TooltipContentWithParamMediator<PortraitTooltipParam>
{
    [Wired] private readonly Image portrait = null!;

    /// <summary>
    /// The sprite is assigned as it comes, null included; the config in the parameter is not read
    /// here.
    /// </summary>
    public override void Init(PortraitTooltipParam param) => portrait.Sprite = param.PortraitSprite;
}
