/*
 * Defines a tooltip with a title, a body, a line about resources and a list of resource rows, and
 * binds its data to the dialog. TextWithTitleAndResourceTooltipContent deconstructs
 * RowContentParam by position, so the order of its members matters.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Hud.Tooltips;

public sealed record TextWithTitleAndResourceTooltipParams(
    string Title, string Body, string ResourceInfoText,
    IReadOnlyList<TextWithTitleAndResourceTooltipParams.RowContentParam> RowContents)
{
    /// <param name="ResourceType">The resource whose icon the row shows.</param>
    /// <param name="Amount">The amount as formatted text.</param>
    public readonly record struct RowContentParam(ResourceType ResourceType, string Amount, string AdditionalText);
}

public sealed class TextWithTitleAndResourceTooltip()
    : BaseTooltipWithParam<TextWithTitleAndResourceTooltipParams>(DialogConstants.TextWithTitleAndResourceTooltip);
