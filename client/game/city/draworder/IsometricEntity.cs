using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Cameras;

namespace Tessary.Client.Game.City.DrawOrder;

/// <summary>An entity, and the area that it covered when this object was created.</summary>
public sealed class IsometricEntity(ICityEntity entity, float x, float y, float width, float length, float height)
{
    public const float MIN_ENTITY_HEIGHT = 3;

    private static readonly float CellHeight = -SceneProjectionHelper.GetWorldPosition(1, 1).Y;

    public readonly IsometricBoundingArea Area = new(x, y, width, length, height);

    public IsometricEntity(ICityEntity entity, IDrawnEntityView view)
        : this(entity, entity.Position.X, entity.Position.Y, entity.Width, entity.Length, CalculateEntityHeight(view))
    {
    }

    public ICityEntity Entity => entity;

    /// <summary>How many cells the picture rises above the top corner of its footprint.</summary>
    public static float CalculateEntityHeight(IDrawnEntityView view) =>
        MathF.Max(MIN_ENTITY_HEIGHT, (view.SpriteSize.Y - view.SpriteSize.X / 2) / CellHeight);
}
