namespace Tessary.Client.Game.Spire;

/// <summary>A settings record: where mystery chests can lie on one level.</summary>
public sealed class MysteryChestPositions
{
    public List<MysteryChestPositionData> Chests { get; set; } = [];
}
