namespace Tessary.Platform.Ui;

/// <summary>The direction in which the visible part of a filled image grows.</summary>
public enum FillMethod
{
    FromLeft,
    FromRight,
    FromBottom,
    FromTop,

    /// <summary>Around the centre, starting at the angle <see cref="Image.FillStart"/>.</summary>
    Clockwise,

    /// <inheritdoc cref="Clockwise"/>
    CounterClockwise,
}
