using Tessary.Api.Records;

namespace Tessary.Client.Game.Spire.Cauldron;

public interface IPotionEffectModelManipulator
{
    void SetPotionEffects(List<PotionEffectVO>? potionEffectVOs);

    void UpdatePotionEffect(PotionEffectVO potionEffectVO);
}

public sealed class PotionEffectModelManipulator(
    IPotionEffectModelSetter model, CauldronPotionEffectsUpdatedSignal.Trigger updated) : IPotionEffectModelManipulator
{
    public void SetPotionEffects(List<PotionEffectVO>? potionEffectVOs)
    {
        if (potionEffectVOs is null)
        {
            ErrorTracking.RecordException("PotionEffectsAreNull", "No potion effects were found");
            return;
        }

        List<IPotionEffect> unlocked = [];
        IPotionEffect? teased = null;
        foreach (var effect in potionEffectVOs.Select(vo => new PotionEffect(vo)))
        {
            if (effect.State is PotionEffectState.Unlocked or PotionEffectState.MaxedOut)
                unlocked.Add(effect);
            else if (effect.State == PotionEffectState.Teased)
                teased = Tease(effect, teased);
        }

        model.SetUnlockedPotionEffects(unlocked);
        model.SetTeasedPotionEffect(teased);
        updated.Fire();
    }

    public void UpdatePotionEffect(PotionEffectVO potionEffectVO)
    {
        model.UpdatePotionEffect(new PotionEffect(potionEffectVO));
        updated.Fire();
    }

    private static PotionEffect Tease(PotionEffect effect, IPotionEffect? earlier)
    {
        if (earlier is not null)
            ErrorTracking.RecordException(
                "MultipleTeasedPotionEffects",
                $"Potion effect {effect.Id} is supposed to be teased, but {earlier.Id} already is.");
        return effect;
    }
}
