namespace Tessary.Client.Game.Fellowships.Rankings;

public enum RankingType
{
    Player,
    Fellowship,
    Tournament,
    FellowshipAdventure,
    PreviousFellowshipAdventure,
    Spire,
    PreviousSpire,
    Unknown,
}
