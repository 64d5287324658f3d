namespace Tessary.Platform.Scenes;

/// <summary>The places in a frame where a service can work, in the order of <see cref="Stage.RunFrame"/>.</summary>
public enum FramePhase
{
    /// <summary>First of all: devices are read.</summary>
    Input,

    /// <summary>Touches and keys reach the UI.</summary>
    Events,

    /// <summary>After updates and routines.</summary>
    Animators,

    Tweens,

    /// <summary>Particles and sound; the last phase before the late updates.</summary>
    Effects,

    /// <summary>After the deferred destroys. Sizes are final once it is over.</summary>
    Layout,

    /// <summary>Just before drawing, also in frames that nobody draws.</summary>
    PreRender,
}
