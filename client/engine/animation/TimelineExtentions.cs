namespace Tessary.Client.Engine.Animation;

/// <summary>Starts or pauses a clip at a given progress: 0 is the start of the clip and 1 its end.</summary>
public static class TimelineExtentions
{
    /// <summary>Pauses the clip at the given progress and shows its pose there.</summary>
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
