namespace Tessary.Client.Game.Spire.Cauldron;

public interface IPotionEffectDataProvider
{
    /// <summary>False until the effects are loaded, and also if the player has not unlocked any effect.</summary>
    bool AreAvailablePotionEffectsLoaded();

    /// <summary>The effects that a brew can trigger. Null until they are loaded.</summary>
    List<IPotionEffect>? GetUnlockedPotionEffects();

    IPotionEffect? GetTeasedPotionEffect();

    /// <summary>Returns a new list of the unlocked effects, followed by the effect that the player can unlock next.</summary>
    List<IPotionEffect> GetAllVisiblePotionEffects();

    /// <summary>Logs an error and returns null if there is no such effect.</summary>
    IPotionEffect? GetPotionEffectById(string? id);

    /// <summary>Returns the potion effect that a player unlocks with this number of research diplomas.</summary>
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
