namespace Tessary.Client.Game.Spire.Cauldron;

public interface IPotionEffectDataProvider
{
    /// <summary>Null, and reported, if there are more diplomas than effects.</summary>
    IPotionEffect? GetPotionEffectForResearchDiplomas(int researchDiplomas);
}
