/*
 * Tells kinds of trophies apart; Unknown is the default value.
 */
namespace Tessary.Client.Game.Events.Trophies;

public enum TrophyType
{
    Unknown,
    SpireOrbs,
    SpireRewards,
    Tournament,
    BonusChests,
}
