namespace Tessary.Platform.Scenes;

/// <summary>
/// The phases of a frame, in the order in which they run. Services can run code in each phase: see <see cref="Stage.On"/>.
/// </summary>
public enum FramePhase
{
    /// <summary>The first phase, which fetches the input for this frame.</summary>
    Input,

    /// <summary>Touches and keys reach the UI.</summary>
    Events,

    /// <summary>Runs after updates and routines.</summary>
    Animators,

    Tweens,

    /// <summary>The last phase before the late updates.</summary>
    Effects,

    /// <summary>Runs after destroyed nodes have been removed. After this phase, all sizes are final.</summary>
    Layout,

    /// <summary>Runs just before drawing, but also if the frame is not drawn, for example while the window is hidden.</summary>
    PreRender,
}
