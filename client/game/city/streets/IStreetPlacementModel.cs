namespace Tessary.Client.Game.City.Streets;

/// <summary>Streets by cell, at most one on each.</summary>
public interface IStreetPlacementModel
{
    IStreetGridData? GetStreetAtPosition(GridPosition position);

    /// <summary>A new list.</summary>
    List<IStreetGridData> GetAllStreets();

    int GetStreetCount();
}
