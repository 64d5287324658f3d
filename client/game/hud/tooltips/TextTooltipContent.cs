using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Hud.Tooltips;

public sealed class TextTooltipContent : TooltipContentWithParamMediator<string>
{
    [Wired] private readonly Text text = null!;

    public override void Init(string param) => text.Text = param;
}
