namespace Tessary.Client.Game.Spire.Cauldron;

public interface IPotionEffectModelGetter
{
    /// <summary>Null until the effects are loaded.</summary>
    List<IPotionEffect>? GetUnlockedPotionEffects();

    IPotionEffect? GetTeasedPotionEffect();
}

public interface IPotionEffectModelSetter
{
    void SetUnlockedPotionEffects(List<IPotionEffect> effects);

    void SetTeasedPotionEffect(IPotionEffect? effect);

    /// <summary>Replaces the unlocked effect that has the same id. If there is none, logs an error and changes nothing.</summary>
    void UpdatePotionEffect(IPotionEffect potionEffect);
}

public sealed class PotionEffectModel : InvalidatableModel, IPotionEffectModelGetter, IPotionEffectModelSetter
{
    private List<IPotionEffect>? unlockedPotionEffects;
    private IPotionEffect? teasedPotionEffect;

    public List<IPotionEffect>? GetUnlockedPotionEffects() => unlockedPotionEffects;

    public IPotionEffect? GetTeasedPotionEffect() => teasedPotionEffect;

    public void SetUnlockedPotionEffects(List<IPotionEffect> effects) => unlockedPotionEffects = effects;

    public void SetTeasedPotionEffect(IPotionEffect? effect) => teasedPotionEffect = effect;

    public void UpdatePotionEffect(IPotionEffect potionEffect)
    {
        if (unlockedPotionEffects?.IndexOf(potionEffect) is { } index and >= 0)
            unlockedPotionEffects[index] = potionEffect;
        else
            ErrorTracking.RecordException(
                "UpdatingUnknownPotionEffect",
                $"Backend sent an update for potion effect \"{potionEffect.Id}\", which is not a known unlocked effect.");
    }

    public override void Invalidate()
    {
        unlockedPotionEffects = null;
        teasedPotionEffect = null;
    }
}
