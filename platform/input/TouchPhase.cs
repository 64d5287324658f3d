namespace Tessary.Platform.Input;

/// <summary>What a finger did in a frame.</summary>
public enum TouchPhase
{
    Began,
    Moved,
    Stationary,
    Ended,

    /// <summary>
    /// The touch was interrupted, for example because the window lost the focus. It must not count as a tap or as the end of a
    /// drag.
    /// </summary>
    Canceled,
}
