using SkiaSharp;

namespace Tessary.Platform.Ui;

/// <summary>Catches touches and shows nothing.</summary>
public sealed class TouchArea : Graphic
{
    protected override void Draw(Painter painter, SKRect area)
    {
    }
}
