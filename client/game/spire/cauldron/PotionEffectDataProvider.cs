namespace Tessary.Client.Game.Spire.Cauldron;

public sealed class PotionEffectDataProvider(IPotionEffectModelGetter model) : IPotionEffectDataProvider
{
    public bool AreAvailablePotionEffectsLoaded() => GetUnlockedPotionEffects() is { Count: > 0 };

    public List<IPotionEffect>? GetUnlockedPotionEffects() => model.GetUnlockedPotionEffects();

    public IPotionEffect? GetTeasedPotionEffect() => model.GetTeasedPotionEffect();

    public List<IPotionEffect> GetAllVisiblePotionEffects() =>
        [.. GetUnlockedPotionEffects() ?? [], .. GetTeasedPotionEffect() is { } teased ? [teased] : Array.Empty<IPotionEffect>()];

    public IPotionEffect? GetPotionEffectById(string? id) =>
        GetAllVisiblePotionEffects().Find(effect => effect.Id == id) ?? Miss($"The potion effect with id {id} can not be found");

    public IPotionEffect? GetPotionEffectForResearchDiplomas(int researchDiplomas) =>
        GetAllVisiblePotionEffects().ElementAtOrDefault(researchDiplomas - 1)
        ?? Miss($"There is no potion effect for the research diploma amount of {researchDiplomas}");

    private static IPotionEffect? Miss(string message)
    {
        ErrorTracking.RecordException("PotionEffectNotFound", message);
        return null;
    }
}
