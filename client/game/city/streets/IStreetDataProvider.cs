namespace Tessary.Client.Game.City.Streets;

/// <summary>The placed streets of a city, the player's own or a visited one.</summary>
public interface IStreetDataProvider
{
    int GetStreetCount();

    List<IStreetGridData> GetPlacedStreets();

    /// <summary>The placed streets that join this one, clockwise from minus Y.</summary>
    List<IStreetGridData> GetNeighbors(IStreetGridData streetData);
}
