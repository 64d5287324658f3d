using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Spire.Cauldron;

public interface IPotionEffectModelManipulator
{
    void SetPotionEffects(List<PotionEffectVO>? potionEffectVOs);

    void UpdatePotionEffect(PotionEffectVO potionEffectVO);
}
