/*
 * Shows a headline, a description and an optional image from one parameter.
 */
namespace Tessary.Client.Engine.Ui.Tooltips.Info;

public sealed class DescriptionImageTooltipMediator : TooltipContentWithParamMediator<DescriptionImageTooltipParameter>
{
    [Wired] private readonly Text headline = null!, description = null!;
    [Wired] private readonly Image image = null!;

    public override void Init(DescriptionImageTooltipParameter param)
    {
        (headline.Text, description.Text, image.Sprite) = param;
        // Without a sprite the whole image node is switched off, so no blank image is drawn.
        image.Node.SetActive(param.DescriptionSprite is not null);
    }
}
