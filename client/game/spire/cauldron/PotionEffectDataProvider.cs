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

    /// <summary>
    /// What the last of that many diplomas unlocks. Null, and reported, if there are more diplomas than effects.
    /// </summary>
    IPotionEffect? GetPotionEffectForResearchDiplomas(int researchDiplomas);
}

public sealed class PotionEffectDataProvider(IPotionEffectModelGetter model) : IPotionEffectDataProvider
{
    public bool AreAvailablePotionEffectsLoaded() => GetUnlockedPotionEffects() is { Count: > 0 };

    public List<IPotionEffect>? GetUnlockedPotionEffects() => model.GetUnlockedPotionEffects();

    public IPotionEffect? GetTeasedPotionEffect() => model.GetTeasedPotionEffect();

    public List<IPotionEffect> GetAllVisiblePotionEffects() =>
        [.. GetUnlockedPotionEffects() ?? [], .. GetTeasedPotionEffect() is { } teased ? [teased] : Array.Empty<IPotionEffect>()];

    public IPotionEffect? GetPotionEffectById(string? id) =>
        GetAllVisiblePotionEffects().Find(effect => effect.Id == id)
        ?? ReportMissing($"The potion effect with id {id} can not be found");

    public IPotionEffect? GetPotionEffectForResearchDiplomas(int researchDiplomas) =>
        GetAllVisiblePotionEffects().ElementAtOrDefault(researchDiplomas - 1)
        ?? ReportMissing($"There is no potion effect for the research diploma amount of {researchDiplomas}");

    private static IPotionEffect? ReportMissing(string message)
    {
        ErrorTracking.RecordException("PotionEffectNotFound", message);
        return null;
    }
}
