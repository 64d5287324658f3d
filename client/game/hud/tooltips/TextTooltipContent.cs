/*
 * Shows a plain text that comes either from code, as Data, or from a translation key wired to the
 * component. TextTooltip decides between the two, and TextTooltipContent writes the result to its
 * label.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Hud.Tooltips;

public sealed class TextTooltip() : BaseTooltipWithParam<string>(DialogConstants.TextTooltip)
{
    /// <summary>The translation key of the tooltip's text. Not used if code has set a text.</summary>
    [Wired] private readonly string? key;

    /// <summary>
    /// A key alone is enough to count as content, even if code has set no text.
    /// </summary>
    protected override bool HasContent => base.HasContent || key is not null;

    protected override void InitContent(TooltipContentMediator? content)
    {
        // Data wins over the key whenever it is not null, so even an empty string set by code
        // suppresses the key. The key is translated here, when the content is initialised. Content
        // that is null or of another type goes to the base class.
        if (Data is null && key is not null && content is TooltipContentWithParamMediator<string> text)
            text.Init(this._(key));
        else
            base.InitContent(content);
    }
}

public sealed class TextTooltipContent : TooltipContentWithParamMediator<string>
{
    [Wired] private readonly Text text = null!;

    public override void Init(string param) => text.Text = param;
}
