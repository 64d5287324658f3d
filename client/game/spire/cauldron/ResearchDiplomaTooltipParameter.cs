namespace Tessary.Client.Game.Spire.Cauldron;

public readonly record struct ResearchDiplomaTooltipParameter(int ResearchedTechnologies, int MaxTechnologiesInChapter);
