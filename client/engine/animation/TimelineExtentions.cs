namespace Tessary.Client.Engine.Animation;

/// <summary>Progress is a fraction of the clip, and is held between 0 and 1.</summary>
public static class TimelineExtentions
{
    /// <summary>Shows that moment, frozen.</summary>
    public static void HoldAt(this SequencePlayer player, float progress)
    {
        player.Wrap = SequenceWrap.Hold;
        player.Position = player.Duration * progress;
        player.Pause();
        player.Evaluate();
    }

    public static void PlayFrom(this SequencePlayer player, float progress)
    {
        player.Position = player.Duration * progress;
        player.Play();
    }
}
