namespace Tessary.World.Features;

/// <summary>A scout on its way to a province, which it reaches when it is due.</summary>
internal sealed record Scout(int Column, int Row, int Seconds, long Due);

internal sealed partial class City
{
    /// <summary>The provinces that were scouted.</summary>
    public List<Province> Provinces { get; set; } = [];

    public Scout? Scout { get; set; }

    /// <summary>When each mine that was emptied will be full again, by the mine's cell.</summary>
    public Dictionary<string, long> MinesEmptied { get; set; } = [];

    /// <summary>How the cities of the people around look on the map, by their ids.</summary>
    public Dictionary<int, string> NeighboursSeen { get; set; } = [];

    /// <summary>How many provinces the player has cleared.</summary>
    public int ProvincesCleared { get; set; }
}
