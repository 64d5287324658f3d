/*
 * Tells locked mystery chests from unlocked ones; UNKNOWN is the default value.
 */
namespace Tessary.Client.Game.Spire;

public enum MysteryChestState
{
    UNKNOWN,
    LOCKED,
    UNLOCKED,
}
