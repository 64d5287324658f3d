/*
 * Copies the texts of the parameter to their labels and then adds one row for each entry of
 * RowContents, with the icon looked up by resource type.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Engine.Ui.Tooltips.Rows;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Hud.Tooltips;

public sealed class TextWithTitleAndResourceTooltipContent
    : TooltipContentWithParamMediator<TextWithTitleAndResourceTooltipParams>
{
    [Wired] private readonly Text title = null!, body = null!, resourceInfo = null!;
    [Wired] private readonly Node rows = null!;
    [Wired] private readonly Template rowTemplate = null!;

    [Inject] private readonly IResourceSpriteResolver sprites = null!;

    public override void Init(TextWithTitleAndResourceTooltipParams param)
    {
        title.Text = param.Title;
        body.Text = param.Body;
        resourceInfo.Text = param.ResourceInfoText;
        // The variables take RowContentParam's members by position, so label is AdditionalText.
        // Rows appear in the order of the list, an empty list adds none, and earlier rows are not
        // removed.
        foreach (var (type, amount, label) in param.RowContents)
            Container.Instantiate<TooltipInfoRowView>(rowTemplate, rows)
                .SetInfoRow(new(label, sprites.GetSpriteForResource(type), amount));
    }
}
