namespace Tessary.World.Features;

partial class City
{
    public TreasureHunt TreasureHunt { get; set; } = new();
}

/// <summary>What waits around the city to be found. Times are in Unix seconds.</summary>
internal sealed class TreasureHunt
{
    /// <summary>The id of the event that the chests belong to; 0 for none.</summary>
    public int Occasion { get; set; }

    public int Chests { get; set; }

    public long NextChest { get; set; }

    /// <summary>Somebody has had a mishap, and waits until the player has watched a video.</summary>
    public bool HasIncident { get; set; }

    public long NextIncident { get; set; }
}
