namespace Tessary.Client.Game.Spire.Cauldron;

[Unbuilt]
public interface IPotionEffectDataProvider
{
    /// <summary>Null, and reported, if there are more diplomas than effects.</summary>
    IPotionEffect? GetPotionEffectForResearchDiplomas(int researchDiplomas);
}
