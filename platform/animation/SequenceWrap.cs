namespace Tessary.Platform.Animation;

/// <summary>What a <see cref="SequencePlayer"/> does at the end of its clip.</summary>
public enum SequenceWrap
{
    /// <summary>It rests on the last pose and counts as playing.</summary>
    Hold,

    Loop,

    /// <summary>It is done.</summary>
    None,
}
