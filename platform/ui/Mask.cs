using SkiaSharp;

namespace Tessary.Platform.Ui;

/// <summary>Cuts off, for drawing and for touches, whatever of its node's children lies outside the node's rectangle.</summary>
public sealed class Mask : Component
{
    /// <summary>Moves the cut inwards.</summary>
    public Edges Padding { get; set; }

    /// <summary>Rounds the corners; half the size or more makes a circle.</summary>
    public float CornerRadius { get; set; }

    /// <summary>
    /// A picture, stretched over the rectangle, through whose alpha the children are seen. It costs two layers.
    /// </summary>
    public Sprite? Shape { get; set; }

    private Rect Area => new(
        Node.Rect.X + Padding.Left, Node.Rect.Y + Padding.Bottom,
        Node.Size.X - Padding.Horizontal, Node.Size.Y - Padding.Vertical);

    internal bool Contains(Vector2 worldPoint) => Area.Contains(Node.ToLocal(worldPoint));

    /// <summary>False if nothing inside can be seen; <see cref="End"/> must then not follow.</summary>
    internal bool Begin(Painter painter)
    {
        var area = Area;
        if (area.Width <= 0 || area.Height <= 0 || !painter.Enter(Node.LocalToWorld, area))
            return false;
        painter.PushClip(area.ToSkia(), CornerRadius);
        if (Shape is not null)
            painter.PushLayer();
        return true;
    }

    internal void End(Painter painter)
    {
        if (Shape is not null)
        {
            var area = Area;
            painter.PushLayer(SKBlendMode.DstIn);
            painter.Enter(Node.LocalToWorld, area);
            painter.SetLook(null, 1);
            painter.Draw(Shape, new SKRect(area.XMin, area.YMax, area.XMax, area.YMin), Color.White);
            painter.Pop();
            painter.Pop();
        }

        painter.Pop();
    }
}
