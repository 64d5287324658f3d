namespace Tessary.Client.Game.Spire.Cauldron;

public interface IPotionEffectModelGetter
{
    /// <summary>Null until they are loaded.</summary>
    List<IPotionEffect>? GetUnlockedPotionEffects();

    IPotionEffect? GetTeasedPotionEffect();
}
