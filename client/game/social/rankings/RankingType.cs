/*
 * Names the rankings; the values are indexes into the name table of RankingTypeNames, so the order
 * must match, with Unknown last.
 */
namespace Tessary.Client.Game.Social.Rankings;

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
