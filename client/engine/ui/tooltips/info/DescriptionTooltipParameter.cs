/*
 * Carries the headline and description to the tooltip content as one value.
 */
namespace Tessary.Client.Engine.Ui.Tooltips.Info;

public readonly record struct DescriptionTooltipParameter(string Headline, string Description);
