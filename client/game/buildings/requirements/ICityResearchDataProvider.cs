using Tessary.Client.Game.Inventory.Spells;

namespace Tessary.Client.Game.Buildings.Requirements;

/// <summary>What the player's research allows.</summary>
public interface ICityResearchDataProvider
{
    /// <summary>An event building needs its chapter instead of a technology.</summary>
    bool IsEntityResearched(ICityEntityConfig config);

    /// <summary>Always none: the server does not say which technology unlocks a building.</summary>
    string? GetTechnologyId(ICityEntityConfig config);

    bool IsSpellResearched(ISpell spellConfig);

    bool IsPortalProductionUnlocked(IEntityProduct? product);

    bool IsIdUnlocked(string? id);
}
