/*
 * Declares the title and body of a text tooltip and binds them to the dialog that shows them.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Hud.Tooltips;

public readonly record struct TextWithTitleTooltipParams(string Title, string Body);

public sealed class TextWithTitleTooltip()
    : BaseTooltipWithParam<TextWithTitleTooltipParams>(DialogConstants.TextWithTitleTooltip);
