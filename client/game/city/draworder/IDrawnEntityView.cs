namespace Tessary.Client.Game.City.DrawOrder;

/// <summary>What the draw order needs to know of an entity's view.</summary>
public interface IDrawnEntityView
{
    /// <summary>In world units; zero without a sprite.</summary>
    Vector2 SpriteSize { get; }
}
