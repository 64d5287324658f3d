using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Hud.Tooltips;

public sealed class TextWithTitleContent : TooltipContentWithParamMediator<TextWithTitleTooltipParams>
{
    [Wired] private readonly Text title = null!, body = null!;

    public override void Init(TextWithTitleTooltipParams param)
    {
        (title.Text, body.Text) = (param.Title, param.Body);
        title.Node.SetActive(!string.IsNullOrEmpty(param.Title));
        body.Node.SetActive(!string.IsNullOrEmpty(param.Body));
    }
}
