using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.City.BuildMenu;

/// <summary>The best building for diamonds that would give what an upgrade lacks.</summary>
public sealed record BuildingHint(ICityEntityConfig BestEntityConfig, bool IsMissingPopulation)
{
    public bool IsMissingCulture => !IsMissingPopulation;
}
