using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Game.City.Views.Land;

/// <summary>A locked block of the map, and how near the city it lies.</summary>
/// <param name="Location">Its first cell.</param>
public sealed record CityDecorationRegion(
    GridPosition Location, CityDecorationRegion.Type RegionType, bool IsTouchingBorder, bool IsTouchingImportantAreaTop,
    bool IsTouchingImportantAreaTopLeft, bool IsTouchingImportantAreaTopRight)
{
    public enum Type
    {
        OpenField,

        /// <summary>The player can have it next.</summary>
        Expansion,
    }

    /// <summary>Nothing tall may grow there: it would hide the city, or end the woods in a straight line.</summary>
    public bool IsLow => RegionType == Type.Expansion || IsTouchingBorder || IsTouchingImportantAreaTop
        || IsTouchingImportantAreaTopLeft || IsTouchingImportantAreaTopRight;
}
