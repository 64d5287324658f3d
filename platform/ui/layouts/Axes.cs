namespace Tessary.Platform.Ui.Layouts;

/// <summary>Reads or replaces the part of a value that belongs to one axis, for example the x of a vector.</summary>
public static class Axes
{
    public static float Along(this Vector2 vector, Axis axis) => axis == Axis.Horizontal ? vector.X : vector.Y;

    /// <summary>The sum of the left and right edges, or of the lower and upper edges.</summary>
    public static float Along(this Edges edges, Axis axis) => axis == Axis.Horizontal ? edges.Horizontal : edges.Vertical;

    public static Vector2 With(this Vector2 vector, Axis axis, float value) =>
        axis == Axis.Horizontal ? vector with { X = value } : vector with { Y = value };
}
