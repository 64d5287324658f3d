namespace Tessary.Platform.Tweens;

/// <summary>How a tween goes on after a round.</summary>
public enum LoopMode
{
    /// <summary>It leaps back to its start.</summary>
    Restart,

    /// <summary>Every second round runs backwards.</summary>
    BackAndForth,
}
