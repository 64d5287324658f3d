/*
 * Shows a title above a body, either of which may be missing. TextWithTitleTooltip binds the
 * dialog to the parameter, and TextWithTitleContent fills the labels.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Hud.Tooltips;

public readonly record struct TextWithTitleTooltipParams(string Title, string Body);

public sealed class TextWithTitleTooltip()
    : BaseTooltipWithParam<TextWithTitleTooltipParams>(DialogConstants.TextWithTitleTooltip);

public sealed class TextWithTitleContent : TooltipContentWithParamMediator<TextWithTitleTooltipParams>
{
    [Wired] private readonly Text title = null!, body = null!;

    public override void Init(TextWithTitleTooltipParams param)
    {
        title.Text = param.Title;
        body.Text = param.Body;
        // Each label is switched on or off by its own text, so a tooltip with only a body has no
        // active, empty title.
        title.Node.SetActive(!string.IsNullOrEmpty(param.Title));
        body.Node.SetActive(!string.IsNullOrEmpty(param.Body));
    }
}
