/*
 * Pairs a chest location with its map position, far away until set.
 */
namespace Tessary.Client.Game.Spire.Chests;

public sealed class MysteryChestPositionData
{
    public int ChestLocationId { get; set; }

    public Vector2 Position { get; set; } = SpireConstants.A_FAR_AWAY_VECTOR;
}
