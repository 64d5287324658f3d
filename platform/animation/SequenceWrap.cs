namespace Tessary.Platform.Animation;

/// <summary>What a <see cref="SequencePlayer"/> does at the end of its clip.</summary>
public enum SequenceWrap
{
    /// <summary>The player keeps showing the last pose, and still counts as playing.</summary>
    Hold,

    Loop,

    /// <summary>The player stops on the last pose and raises <see cref="SequencePlayer.Finished"/>.</summary>
    None,
}
