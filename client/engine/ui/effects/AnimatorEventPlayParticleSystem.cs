namespace Tessary.Client.Engine.Ui.Effects;

/// <summary>Lets an animation's event start particles.</summary>
public sealed class AnimatorEventPlayParticleSystem : Component
{
    [Wired] private readonly ParticleEmitter? system;

    [Callable]
    public void PlayParticleSystem() => system?.Play();
}
