/*
 * Copies the headline and description from the parameter into the two wired texts each time the
 * content is initialized.
 */
namespace Tessary.Client.Engine.Ui.Tooltips.Info;

public sealed class DescriptionTooltipMediator : TooltipContentWithParamMediator<DescriptionTooltipParameter>
{
    [Wired] private readonly Text headline = null!, description = null!;

    public override void Init(DescriptionTooltipParameter param)
    {
        headline.Text = param.Headline;
        description.Text = param.Description;
    }
}
