namespace Tessary.Platform.Tweens;

/// <summary>How a tween repeats.</summary>
public enum LoopMode
{
    /// <summary>Every round begins at the start again.</summary>
    Restart,

    /// <summary>Every second round runs backwards.</summary>
    BackAndForth,
}
