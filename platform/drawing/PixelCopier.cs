using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;
using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>
/// Copies parts of pictures onto another picture, without scaling. The result is the same as Skia's. For many small parts, Skia
/// is slower, because it takes longer to prepare each part than to copy it.
/// </summary>
internal readonly unsafe struct PixelCopier
{
    private const int Count = 8;

    private readonly nint pixels;
    private readonly int rowBytes;
    private readonly bool isOpaque;

    /// <param name="format">The colour type and the alpha type of the pixels.</param>
    /// <param name="pixels">The address of the first pixel, which must stay valid.</param>
    /// <param name="rowBytes">The distance from one row to the next, in bytes.</param>
    public PixelCopier(SKImageInfo format, nint pixels, int rowBytes) =>
        (this.pixels, this.rowBytes, isOpaque) = (
            format.ColorType == SKImageInfo.PlatformColorType ? pixels : 0, rowBytes, format.AlphaType == SKAlphaType.Opaque);

    /// <summary>Whether the pixels have a format that can be copied. If not, draw with Skia instead.</summary>
    public bool IsReady => pixels != 0;

    /// <summary>Draws a part of another picture onto this one.</summary>
    /// <param name="area">The area of this picture to draw on.</param>
    /// <param name="from">The other picture.</param>
    /// <param name="corner">The upper left corner of the part in the other picture.</param>
    /// <param name="isSolid">Whether the part is known to be completely opaque. It is then copied faster.</param>
    /// <param name="alpha">The opacity with which the part is drawn.</param>
    public void Lay(SKRectI area, in PixelCopier from, SKPointI corner, bool isSolid, byte alpha = 255)
    {
        for (var row = 0; row < area.Height; row++)
        {
            var (source, target) = ((nint)from.At(corner.X, corner.Y + row), (nint)At(area.Left, area.Top + row));
            if (alpha < 255)
                BlendFaded((uint*)source, (uint*)target, area.Width, alpha);
            else if (isSolid || from.isOpaque)
                Buffer.MemoryCopy((void*)source, (void*)target, 4L * area.Width, 4L * area.Width);
            else
                Blend((uint*)source, (uint*)target, area.Width);
        }
    }

    private uint* At(int x, int y) => (uint*)(pixels + (nint)y * rowBytes) + x;

    // The attribute lets the runtime optimise this method fully at the first call. Code with wide vectors cannot be compiled
    // ahead of time, and would be very slow at first.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Blend(uint* picture, uint* onto, int count)
    {
        var i = 0;
        for (; i <= count - 2 * Count; i += 2 * Count)
        {
            // Skips transparent pixels. Most pictures have many of them.
            var (first, second) = (Vector256.Load(picture + i), Vector256.Load(picture + i + Count));
            if ((first | second) == Vector256<uint>.Zero)
                continue;
            Over(first, Vector256.Load(onto + i)).Store(onto + i);
            Over(second, Vector256.Load(onto + i + Count)).Store(onto + i + Count);
        }

        for (; i < count; i++)
            onto[i] = Over(Vector256.CreateScalar(picture[i]), Vector256.CreateScalar(onto[i])).ToScalar();
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void BlendFaded(uint* picture, uint* onto, int count, byte alpha)
    {
        var i = 0;
        for (; i <= count - Count; i += Count)
        {
            var next = Vector256.Load(picture + i);
            if (next != Vector256<uint>.Zero)
                FadedOver(next, Vector256.Load(onto + i), alpha).Store(onto + i);
        }

        for (; i < count; i++)
            onto[i] = FadedOver(Vector256.CreateScalar(picture[i]), Vector256.CreateScalar(onto[i]), alpha).ToScalar();
    }

    // Rounds as Skia does.
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector256<uint> FadedOver(Vector256<uint> picture, Vector256<uint> below, byte alpha)
    {
        var odd = Vector256.Create(0x00FF00FFu);
        var strength = Vector256.Create((ushort)(alpha + 1));
        var left = Vector256.Create(0xFFFFu) - ((picture >>> 24).AsUInt16() * strength).AsUInt32();
        var rest = left + (left >>> 8) >>> 8;
        var share = (rest | rest << 16).AsUInt16();
        var one = (picture & odd).AsUInt16() * strength + (below & odd).AsUInt16() * share;
        var other = (picture >>> 8 & odd).AsUInt16() * strength + (below >>> 8 & odd).AsUInt16() * share;
        return (one >>> 8).AsUInt32() | other.AsUInt32() & ~odd;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector256<uint> Over(Vector256<uint> picture, Vector256<uint> below)
    {
        var odd = Vector256.Create(0x00FF00FFu);
        var rest = Vector256.Create(256u) - (picture >>> 24);
        var share = (rest | rest << 16).AsUInt16();
        var one = ((below & odd).AsUInt16() * share >>> 8).AsUInt32();
        var other = ((below >>> 8 & odd).AsUInt16() * share).AsUInt32() & ~odd;
        return Vector256.AddSaturate(picture.AsByte(), (one | other).AsByte()).AsUInt32();
    }
}
