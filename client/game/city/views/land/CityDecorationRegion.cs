using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Game.City.Views.Land;

/// <summary>A block of land that is still locked. The "important area" in the properties is the unlocked land.</summary>
/// <param name="Location">The cell in the block's top corner.</param>
public sealed record CityDecorationRegion(
    GridPosition Location, CityDecorationRegion.Type RegionType, bool IsTouchingBorder, bool IsTouchingImportantAreaTop,
    bool IsTouchingImportantAreaTopLeft, bool IsTouchingImportantAreaTopRight)
{
    public enum Type
    {
        OpenField,

        /// <summary>The block borders on the city, so the player can unlock it next.</summary>
        Expansion,
    }

    /// <summary>
    /// Whether only low plants may grow on the block, because it lies beside the city or at the edge of the map.
    /// </summary>
    public bool IsLow => RegionType == Type.Expansion || IsTouchingBorder || IsTouchingImportantAreaTop
        || IsTouchingImportantAreaTopLeft || IsTouchingImportantAreaTopRight;
}
