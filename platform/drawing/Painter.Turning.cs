using SkiaSharp;

namespace Tessary.Platform.Drawing;

// A turning sprite, such as a wheel, shows the same pictures in each round. Drawing a rotated picture costs several times as much
// as copying one. So each rotated picture is drawn once and kept.
public sealed partial class Painter
{
    // How many pixels all copies of turning sprites may have together. That is enough for a whole turn of two large wheels.
    private const int RoomForTurning = 8 << 20;

    // Copies are made for positions that are rounded to an eighth of a pixel. If positions were rounded to half a pixel, the
    // centre of a turning wheel would tremble.
    private const float PhasesOfTurning = 8;

    private readonly KeptCopies<(Sprite Sprite, float Scale, Vector2 Phase, Matrix3x2 Placement), Texture> turning = new();
    private float lastTurningScale;

    // The number of the frame in which `lastTurningScale` last changed.
    private int lastRescaled;

    /// <summary>
    /// Draws a turning sprite, such as a wheel, from a copy of the rotated picture. Makes the copy if necessary. False if that is
    /// not possible.
    /// </summary>
    internal bool TryCopyTurning(Sprite sprite, in Matrix3x2 placement, Color tint)
    {
        var scale = UprightScale;
        if (!IsSoftware || scale == 0 || sprite.Texture.IsDisposed)
            return false;
        if (scale != lastTurningScale)
        {
            lastTurningScale = scale;
            lastRescaled = frame;
        }

        var bounds = sprite.Bounds.Transformed(placement);
        var corner = Vector2.Round((Origin + new Vector2(bounds.XMin, -bounds.YMax) * scale) * PhasesOfTurning) / PhasesOfTurning;
        var pixel = new Vector2(MathF.Floor(corner.X), MathF.Floor(corner.Y));
        var key = (sprite, scale, corner - pixel, placement);
        var picture = turning.Find(key, frame)?.Picture;
        if (picture is null)
        {
            // If the copies take too much memory, frees those from before the last zoom.
            if (turning.Pixels > RoomForTurning)
                turning.Forget(before: lastRescaled);
            if (newCopies >= MostNewCopies || turning.Pixels > RoomForTurning)
                return false;
            picture = Turn(sprite, placement, bounds, corner - pixel);
            if (picture is null)
                return false;
            turning.Keep(key, picture, frame);
        }

        sprite.Texture.Levels.NoteDrawing(PictureLevels.FinestWhenIdle);
        Copy(picture, pixel, tint);
        return true;
    }

    private Texture? Turn(Sprite sprite, in Matrix3x2 placement, Rect bounds, Vector2 phase)
    {
        var scale = UprightScale;
        if (BeginCopy(sprite, scale / sprite.PixelsPerUnit) is not var (image, pixels))
            return null;
        var size = bounds.Size * scale + phase;
        var own = sprite.Bounds;
        var toCopy = new Matrix3x2(own.Width, 0, 0, -own.Height, own.XMin, own.YMax) * placement
            * new Matrix3x2(scale, 0, 0, -scale, phase.X - bounds.XMin * scale, phase.Y + bounds.YMax * scale);
        return Texture.Paint((int)MathF.Ceiling(size.X), (int)MathF.Ceiling(size.Y), canvas =>
        {
            canvas.SetMatrix(toCopy.ToSkia());
            canvas.DrawImage(image, pixels, new SKRect(0, 0, 1, 1), Smooth);
        });
    }
}
