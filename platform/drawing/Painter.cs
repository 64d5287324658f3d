using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>
/// What a renderer or graphic draws with. It is set to that component's own space, and puts its material and the alpha of the
/// groups above it on everything drawn through it.
/// </summary>
public sealed partial class Painter : IDisposable
{
    private readonly SKPaint shapePaint = new(), picturePaint = new(), layerPaint = new();
    private readonly SKRoundRect rounded = new();
    private readonly ColorFilters filters = new();
    private readonly Stack<Rect> outerClips = new();
    private SKCanvas target = null!;
    private Matrix3x2 toDevice;
    private Space space;
    private int firstSave;
    private float desaturate, highlight, brightness, exposure = 1;
    private Color greyTone = Color.White;
    private ColorMap? map;

    internal Painter()
    {
    }

    /// <summary>Skia looks for the machine's fonts when the first paint is made.</summary>
    public static void PrepareInBackground() => Task.Run(static () => new SKPaint().Dispose());

    private enum Space
    {
        Unknown,
        Device,
        Own,
    }

    /// <summary>
    /// Skia's canvas, in the component's own space. Restore whatever you save, and paint with <see cref="Paint"/>.
    /// </summary>
    public SKCanvas Canvas
    {
        get
        {
            if (space != Space.Own)
                target.SetMatrix(toDevice.ToSkia());
            space = Space.Own;
            return target;
        }
    }

    /// <summary>The alpha of the groups above and of the material.</summary>
    public float Alpha { get; private set; }

    /// <summary>How many pixels one unit of the own space covers just now.</summary>
    public float PixelsPerUnit => MathF.Sqrt(MathF.Abs(toDevice.GetDeterminant()));

    /// <summary>The box around what can be seen, in the own space; nothing outside needs drawing.</summary>
    public Rect Visible => Matrix3x2.Invert(toDevice, out var back) ? Clip.Transformed(back) : default;

    /// <summary>From the world to the pixels of the target, which count from the top.</summary>
    internal Matrix3x2 View { get; set; }

    /// <summary>In pixels of the target.</summary>
    internal Rect Clip { get; private set; }

    /// <summary>Whether upright pictures are moved to whole pixels.</summary>
    internal bool Snaps { get; set; }

    /// <summary>The pixels per unit of the canvas being drawn, whatever its nodes' own scales are doing.</summary>
    internal float RestingScale { get; set; } = 1;

    /// <summary>A smooth fill in that colour, good until the next call. Set a stroke or a shader on it as needed.</summary>
    public SKPaint Paint(Color color)
    {
        shapePaint.Reset();
        shapePaint.IsAntialias = true;
        shapePaint.Color = color.WithAlpha(color.A * Alpha).ToSkia();
        if (FilterFor(Color.White) is { } filter)
            shapePaint.ColorFilter = filter;
        return shapePaint;
    }

    /// <summary>Fills a rectangle of the own space.</summary>
    public void Fill(SKRect area, Color color)
    {
        var paint = Paint(color);
        if (toDevice is { M12: 0, M21: 0 } && space != Space.Own)
        {
            UseDeviceSpace();
            target.DrawRect(Snapped(OnDevice(area).Standardized), paint);
        }
        else
        {
            Canvas.DrawRect(area, paint);
        }
    }

    public void Dispose()
    {
        shapePaint.Dispose();
        picturePaint.Dispose();
        layerPaint.Dispose();
        rounded.Dispose();
        filters.Dispose();
        scaled.Forget();
        recoloured.Forget();
    }

    /// <param name="canvas">What to draw on.</param>
    /// <param name="size">In pixels.</param>
    /// <param name="isPart">Whether the rest of the same drawing follows on another canvas.</param>
    internal void Begin(SKCanvas canvas, Vector2 size, bool isPart = false)
    {
        (target, space, Clip) = (canvas, Space.Unknown, new Rect(Vector2.Zero, size));
        IsSoftware = canvas.Context is null;
        room = Math.Max(LeastRoom, ScreensOfRoom * (int)(size.X * size.Y));
        newCopies = 0;
        if (!isPart && ++drawing % RestingDrawings == 0)
        {
            scaled.Forget(before: drawing - RestingDrawings);
            recoloured.Forget(before: drawing - RestingDrawings);
        }

        outerClips.Clear();
        firstSave = canvas.Save();
    }

    internal void End() => target.RestoreToCount(firstSave);

    /// <summary>Sets the own space; false if those bounds in it, widened by the margin, cannot be seen.</summary>
    internal bool Enter(in Matrix3x2 toWorld, Rect bounds, float margin = 0)
    {
        toDevice = toWorld * View;
        if (space == Space.Own)
            space = Space.Unknown;
        var reach = new Rect(bounds.Min - new Vector2(margin), bounds.Size + new Vector2(2 * margin));
        return reach.Transformed(toDevice).Overlaps(Clip);
    }

    /// <param name="material">The component's.</param>
    /// <param name="alpha">Of the groups above.</param>
    /// <param name="shade">Lightens above zero, darkens below.</param>
    internal void SetLook(Material? material, float alpha, float shade = 0)
    {
        Alpha = alpha * (material?.Opacity ?? 1);
        (desaturate, greyTone) = (material?.Desaturate ?? 0, material?.GreyTone ?? Color.White);
        highlight = (material?.Highlight ?? 0) + Math.Max(shade, 0);
        brightness = 1 + Math.Min(shade, 0);
        exposure = material?.Exposure ?? 1;
        map = material?.Map;
    }

    /// <summary>Switches off a component whose drawing threw, and undoes what it left behind.</summary>
    internal void Recover(Component culprit, Exception exception)
    {
        Log.Exception(exception, $"Drawing {culprit}");
        culprit.Enabled = false;
        target.RestoreToCount(firstSave + 1 + outerClips.Count);
        space = Space.Unknown;
    }

    /// <summary>Until <see cref="Pop"/>, draws only inside this rectangle of the own space.</summary>
    internal void PushClip(SKRect area, float cornerRadius = 0)
    {
        outerClips.Push(Clip);
        target.Save();
        var box = new Rect(area.Left, area.Top, area.Width, area.Height).Transformed(toDevice);
        Clip = Rect.FromMinMax(Vector2.Max(Clip.Min, box.Min), Vector2.Min(Clip.Max, box.Max));
        if (cornerRadius > 0)
        {
            rounded.SetRect(area, cornerRadius, cornerRadius);
            Canvas.ClipRoundRect(rounded, antialias: true);
        }
        else
        {
            Canvas.ClipRect(area);
        }

        space = Space.Unknown;
    }

    /// <summary>Until <see cref="Pop"/>, draws on a sheet of its own that is then laid on in that way.</summary>
    internal void PushLayer(SKBlendMode blend = SKBlendMode.SrcOver, SKColorFilter? filter = null)
    {
        outerClips.Push(Clip);
        (layerPaint.BlendMode, layerPaint.ColorFilter) = (blend, filter);
        target.SaveLayer(layerPaint);
    }

    internal void Pop()
    {
        Clip = outerClips.Pop();
        target.Restore();
        space = Space.Unknown;
    }

    internal SKColorFilter? FilterFor(Color tint, bool isMapped = true) =>
        filters.For(tint * new Color(brightness, brightness, brightness), desaturate, highlight, greyTone, exposure, isMapped ? map?.Filter : null);

    private void UseDeviceSpace()
    {
        if (space != Space.Device)
            target.ResetMatrix();
        space = Space.Device;
    }

    private SKRect OnDevice(SKRect area) => new(
        area.Left * toDevice.M11 + toDevice.M31, area.Top * toDevice.M22 + toDevice.M32,
        area.Right * toDevice.M11 + toDevice.M31, area.Bottom * toDevice.M22 + toDevice.M32);

    private SKRect Snapped(SKRect area) =>
        Snaps ? new(Whole(area.Left), Whole(area.Top), Whole(area.Right), Whole(area.Bottom)) : area;

    // Just off one half, so that edges which meet on half a pixel round alike despite rounding errors.
    private static float Whole(float pixel) => MathF.Floor(pixel + 0.49f);
}
