/*
 * Carries two technology counts as one immutable value, compared by content.
 */
namespace Tessary.Client.Game.Spire.Cauldron.Tooltips;

public readonly record struct ResearchDiplomaTooltipParameter(int ResearchedTechnologies, int MaxTechnologiesInChapter);
