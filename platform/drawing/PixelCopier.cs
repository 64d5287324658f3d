using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;
using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>
/// Copies pictures in memory onto each other, pixel on pixel. The result is the same as Skia's, but Skia spends more time on
/// preparing each of many small parts than on copying it.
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

    /// <summary>Whether it can copy these pixels; otherwise leave them to Skia.</summary>
    public bool IsReady => pixels != 0;

    /// <summary>Lays a part of another picture here.</summary>
    /// <param name="area">Where.</param>
    /// <param name="from">The other picture.</param>
    /// <param name="corner">Where the part begins in it.</param>
    /// <param name="isSolid">Whether the part hides what lies below.</param>
    /// <param name="alpha">The opacity with which the part is laid.</param>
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

    // Optimised at the first call: code with wide vectors is never compiled ahead, and would crawl until the runtime optimises
    // it.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Blend(uint* picture, uint* onto, int count)
    {
        var i = 0;
        for (; i <= count - 2 * Count; i += 2 * Count)
        {
            // Skips clear pixels, which are much of most pictures.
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
