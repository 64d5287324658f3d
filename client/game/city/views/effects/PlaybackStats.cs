namespace Tessary.Client.Game.City.Views.Effects;

public static class PlaybackStats
{
    public enum Status
    {
        Stopped,
        Playing,
    }

    /// <summary>
    /// The directions on the city map. On the screen, north is at the lower right, and east is at the lower left.
    /// </summary>
    public enum Direction
    {
        North,
        South,
        East,
        West,
        None,
    }
}
