/*
 * Lists the trophy types, whose names TrophyTooltipMediator also parses from icon node names, so
 * both must be renamed together.
 */
namespace Tessary.Client.Game.Fellowships.Trophies;

public enum TrophyType
{
    Unknown,
    SpireOrbs,
    SpireRewards,
    Tournament,
    BonusChests,
}
