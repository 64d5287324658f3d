namespace Tessary.Platform.Scenes;

/// <summary>The phases of a frame in which a service can work, in the order of <see cref="Stage.RunFrame"/>.</summary>
public enum FramePhase
{
    /// <summary>The first phase, which reads the input devices.</summary>
    Input,

    /// <summary>Touches and keys reach the UI.</summary>
    Events,

    /// <summary>After updates and routines.</summary>
    Animators,

    Tweens,

    /// <summary>Particles and sound; the last phase before the late updates.</summary>
    Effects,

    /// <summary>Runs after destroyed nodes have been removed. After this phase, all sizes are final.</summary>
    Layout,

    /// <summary>Runs just before drawing, but also if the frame is not drawn, for example while the window is hidden.</summary>
    PreRender,
}
