using SkiaSharp;

namespace Tessary.Platform.Drawing;

// Without a graphics card, scaling a picture costs several times as much as copying it. So a sprite whose size on the screen
// stays the same is scaled once, and copied from then on.
public sealed partial class Painter
{
    private const int LargestScaledSide = 2048;

    // The largest number of copies to make in one frame. After a zoom, all sprites need new copies, and making all of them in the
    // same frame would take too long.
    private const int MostNewCopies = 50;

    // Each time this many frames have passed, the copies that were not drawn during these frames are freed.
    private const int IdleFrames = 300;

    // For how many more frames the copies stay while none of them is drawn, because a window covers the world.
    private const int MostCoveredFrames = 3600;

    // All copies together may have as many pixels as `ScreensOfRoom` screens, or `LeastRoom` pixels if that is more.
    private const int LeastRoom = 16 << 20, ScreensOfRoom = 3;

    // Positions are rounded to 1 / `Phases` of a pixel. With whole pixels, the joints between tiles would be visible.
    private const float Phases = 2;

    private readonly KeptCopies<(Sprite Sprite, float Scale, Vector2 Phase), Texture> scaled = new();
    private int room, newCopies, frame, lastCleaned;

    /// <summary>Whether the processor does the drawing.</summary>
    internal bool IsSoftware { get; private set; }

    /// <summary>
    /// How many pixels a local unit covers. 0 if the local coordinates are rotated, mirrored or unevenly scaled.
    /// </summary>
    internal float UprightScale => toDevice is { M12: 0, M21: 0, M11: > 0 } && toDevice.M11 == -toDevice.M22 ? toDevice.M11 : 0;

    /// <summary>The pixel of the target on which the local origin lies.</summary>
    internal Vector2 Origin => toDevice.Translation;

    /// <summary>
    /// Draws a sprite from a copy that already has the right size. Makes the copy if necessary. False if that is not possible.
    /// </summary>
    internal bool TryCopy(Sprite sprite, Vector2 place, Color tint)
    {
        var scale = UprightScale;
        var bounds = sprite.Bounds;
        var size = bounds.Size * scale;
        if (!IsSoftware || scale == 0 || sprite.Texture.IsDisposed || Math.Max(size.X, size.Y) > LargestScaledSide)
            return false;
        var offset = new Vector2(place.X + bounds.XMin, -place.Y - bounds.YMax) * scale;
        var corner = Vector2.Round((Origin + offset) * Phases) / Phases;
        var pixel = new Vector2(MathF.Floor(corner.X), MathF.Floor(corner.Y));
        var key = (sprite, scale, corner - pixel);
        var picture = scaled.Find(key, frame)?.Picture;
        if (picture is null)
        {
            if (newCopies >= MostNewCopies || !HasRoom())
                return false;
            picture = Scale(sprite, size, corner - pixel);
            if (picture is null)
                return false;
            scaled.Keep(key, picture, frame);
        }

        // Keeps a small version of the original picture in memory too, for the moment when the sprite's size changes.
        sprite.Texture.Levels.NoteDrawing(PictureLevels.FinestWhenIdle);
        Copy(picture, pixel, tint);
        return true;
    }

    /// <summary>
    /// Finds the screen pixels that a picture in this area covers, so that the caller can keep a copy of the picture in exactly
    /// that size. Null if drawing such a copy would not be faster.
    /// </summary>
    internal SKRect? PixelsOf(SKRect area) =>
        IsSoftware && Snaps && toDevice is { M12: 0, M21: 0, M11: > 0, M22: > 0 } ? Snapped(OnDevice(area)) : null;

    /// <summary>Draws the picture without scaling. Its upper left corner lies on the given pixel of the target.</summary>
    internal void Copy(Texture picture, Vector2 pixel, Color tint)
    {
        var image = picture.Image;
        var pixels = SKRect.Create(image.Width, image.Height);
        var shown = SetPictureLook(ref image, ref pixels, tint, softEdges: false) ?? picture;
        EndSketch();
        var place = SKRect.Create(Whole(pixel.X), Whole(pixel.Y), pixels.Width, pixels.Height);
        var seen = Seen(place);
        var look = (image.UniqueId, place, pictureLook.Number);
        var piece = new PieceList.Piece { Image = image, Place = place };
        if (changes is not null && outer.Count == 0)
        {
            var coverage = shown.CoverageOf(image);
            piece = piece with { Coverage = coverage };
            var hides = pictureLook is { Alpha: 255, Filter: null } && beforeGroup is null;
            changes.Note(seen, look, coverage, piece.Corner, hides);
        }
        else
        {
            Note(seen, look);
        }

        if (pieces is null || recording is not null)
            target.DrawImage(image, place.Left, place.Top, SKSamplingOptions.Default, picturePaint);
        else
            Lay(seen, piece);
    }

    private Texture? Scale(Sprite sprite, Vector2 size, Vector2 phase)
    {
        if (BeginCopy(sprite, size.X / sprite.Source.Width) is not var (image, pixels))
            return null;
        var (width, height) = ((int)MathF.Ceiling(size.X + phase.X), (int)MathF.Ceiling(size.Y + phase.Y));
        return Texture.Paint(
            width, height, canvas => canvas.DrawImage(image, pixels, SKRect.Create(phase.X, phase.Y, size.X, size.Y), Smooth));
    }

    // Counts a new copy, and finds the pixels from which to make it. Null if the picture is not yet decoded in the needed
    // resolution, because the copy would stay blurred.
    private (SKImage Image, SKRect Pixels)? BeginCopy(Sprite sprite, float scale)
    {
        newCopies++;
        var drewCoarsely = DrewCoarsely;
        DrewCoarsely = false;
        var found = LevelFor(sprite.Texture, sprite.Source, scale);
        if (DrewCoarsely)
            return null;
        DrewCoarsely = drewCoarsely;
        return found;
    }

    // Whether there is room for another copy. If there is none, first frees the copies that are not on the screen.
    private bool HasRoom()
    {
        if (scaled.Pixels > room && lastCleaned != frame)
        {
            lastCleaned = frame;
            scaled.Forget(before: frame - 1);
        }

        return scaled.Pixels <= room;
    }
}
