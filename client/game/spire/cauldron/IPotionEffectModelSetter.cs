namespace Tessary.Client.Game.Spire.Cauldron;

public interface IPotionEffectModelSetter
{
    void SetUnlockedPotionEffects(List<IPotionEffect> effects);

    void SetTeasedPotionEffect(IPotionEffect? effect);

    /// <summary>Takes the place of the unlocked effect with its id; without one it is reported and dropped.</summary>
    void UpdatePotionEffect(IPotionEffect potionEffect);
}
