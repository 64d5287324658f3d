namespace Tessary.Client.Game.Spire.Cauldron;

public interface IPotionEffectDataProvider
{
    /// <summary>False also for a player who has none.</summary>
    bool AreAvailablePotionEffectsLoaded();

    /// <summary>Those that a brew can trigger; null until they are loaded.</summary>
    List<IPotionEffect>? GetUnlockedPotionEffects();

    IPotionEffect? GetTeasedPotionEffect();

    /// <summary>The unlocked ones and then the teased one, in a new list.</summary>
    List<IPotionEffect> GetAllVisiblePotionEffects();

    /// <summary>Null, and reported, if there is none.</summary>
    IPotionEffect? GetPotionEffectById(string? id);

    /// <summary>What the last of that many diplomas unlocks. Null, and reported, if there are more diplomas than effects.</summary>
    IPotionEffect? GetPotionEffectForResearchDiplomas(int researchDiplomas);
}
