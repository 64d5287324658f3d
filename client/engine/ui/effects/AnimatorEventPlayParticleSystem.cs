namespace Tessary.Client.Engine.Ui.Effects;

/// <summary>Lets an event in an animation start a particle effect.</summary>
public sealed class AnimatorEventPlayParticleSystem : Component
{
    [Wired] private readonly ParticleEmitter? system;

    [Callable]
    public void PlayParticleSystem() => system?.Play();
}
