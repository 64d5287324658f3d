namespace Tessary.Client.Game.City.DrawOrder;

/// <summary>The part of an entity's view that is needed to compute the drawing order.</summary>
public interface IDrawnEntityView
{
    /// <summary>The size in world units. Zero if there is no sprite.</summary>
    Vector2 SpriteSize { get; }
}
