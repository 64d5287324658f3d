namespace Tessary.Client.Game.City.Views.Effects;

public static class PlaybackStats
{
    public enum Status
    {
        Stopped,
        Playing,
    }

    /// <summary>On the screen north is the lower right, and east the lower left.</summary>
    public enum Direction
    {
        North,
        South,
        East,
        West,
        None,
    }
}
