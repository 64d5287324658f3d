using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.City.BuildMenu;

/// <summary>
/// A recommended building for a player who lacks population or culture for an upgrade. The building costs diamonds.
/// </summary>
public sealed record BuildingHint(ICityEntityConfig BestEntityConfig, bool IsMissingPopulation)
{
    public bool IsMissingCulture => !IsMissingPopulation;
}
