/*
 * Shows a message next to an icon. TextWithIconTooltip binds the dialog to the parameter type, and
 * TextWithIconContent copies the two values into the view.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Hud.Tooltips;

public readonly record struct TextWithIconTooltipParams(string Message, Sprite? Icon);

public sealed class TextWithIconTooltip()
    : BaseTooltipWithParam<TextWithIconTooltipParams>(DialogConstants.PerkNextLevelTooltip);

public sealed class TextWithIconContent : TooltipContentWithParamMediator<TextWithIconTooltipParams>
{
    [Wired] private readonly Text message = null!;
    [Wired] private readonly Image icon = null!;

    /// <summary>
    /// Deconstructs the record by position, so the order of its members has to match the tuple:
    /// message first, then icon. A null icon is assigned as it is.
    /// </summary>
    public override void Init(TextWithIconTooltipParams param) => (message.Text, icon.Sprite) = param;
}
