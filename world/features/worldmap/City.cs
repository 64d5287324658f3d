namespace Tessary.World.Features;

/// <summary>A scout on the way to a province. The scout arrives at <paramref name="Due"/>, in Unix seconds.</summary>
internal sealed record Scout(int Column, int Row, int Seconds, long Due);

internal sealed partial class City
{
    /// <summary>The provinces that were scouted.</summary>
    public List<Province> Provinces { get; set; } = [];

    public Scout? Scout { get; set; }

    /// <summary>When each emptied gold mine will be full again, in Unix seconds, by the cell of the mine.</summary>
    public Dictionary<string, long> MinesEmptied { get; set; } = [];

    /// <summary>What the map shows about nearby cities of other real players, as text, by player id.</summary>
    public Dictionary<int, string> NeighboursSeen { get; set; } = [];

    /// <summary>How many provinces the player has cleared.</summary>
    public int ProvincesCleared { get; set; }
}
