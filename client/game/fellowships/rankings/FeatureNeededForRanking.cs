namespace Tessary.Client.Game.Fellowships.Rankings;

public enum FeatureNeededForRanking
{
    Spire,
    FellowshipAdventure,
    Tournaments,
}
