/*
 * Grades mystery chests; UNKNOWN comes first and is therefore the enum's default value.
 */
namespace Tessary.Client.Game.Spire;

public enum MysteryChestRarity
{
    UNKNOWN,
    RARE,
    EPIC,
    LEGENDARY,
}
