/*
 * Opens the DescriptionTooltip dialog and passes a headline and a description to its content.
 */
using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Engine.Ui.Tooltips.Info;

public readonly record struct DescriptionTooltipParameter(string Headline, string Description);

public sealed class DescriptionTooltip() : BaseTooltipWithParam<DescriptionTooltipParameter>(DialogConstants.DescriptionTooltip);
