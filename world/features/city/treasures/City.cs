namespace Tessary.World.Features;

partial class City
{
    public TreasureHunt TreasureHunt { get; set; } = new();
}

/// <summary>The chests and the people in need around a player's city. Times are in Unix seconds.</summary>
internal sealed class TreasureHunt
{
    /// <summary>The id of the event that the chests belong to; 0 for none.</summary>
    public int Occasion { get; set; }

    public int Chests { get; set; }

    public long NextChest { get; set; }

    /// <summary>Whether somebody near the city needs help. The player helps by watching a video.</summary>
    public bool HasIncident { get; set; }

    public long NextIncident { get; set; }
}
