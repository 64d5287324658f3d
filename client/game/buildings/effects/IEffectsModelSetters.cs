namespace Tessary.Client.Game.Buildings.Effects;

public interface IEffectsModelSetters
{
    /// <summary>An effect expires with the first call after its time has reached 0.</summary>
    void SubtractTime(int timeStep);

    void UpdateEffects(List<IEffect> effects);
}
