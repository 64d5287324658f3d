namespace Tessary.Client.Game.City.Views.Blimps;

/// <summary>A notice that rises from a place and fades.</summary>
public interface IBlimp
{
    /// <summary>In the world or on the screen, as the type says.</summary>
    Vector2 Position { get; }

    BlimpType BlimpType { get; }
}
