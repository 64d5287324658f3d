namespace Tessary.Client.Game.City.Views.Blimps;

/// <summary>A short notice that rises and fades.</summary>
public interface IBlimp
{
    /// <summary>A position in the world or on the screen, depending on <see cref="BlimpType"/>.</summary>
    Vector2 Position { get; }

    BlimpType BlimpType { get; }
}
