namespace Tessary.Client.Game.City.BuildMenu;

/// <summary>What one card of the build menu shows.</summary>
public sealed class BuildingSlotConfiguration
{
    public required ICityEntityConfig CityEntityConfig { get; init; }

    /// <summary>The building's picture, once somebody has loaded it.</summary>
    public Sprite? LoadedEntityImage { get; set; }
}
