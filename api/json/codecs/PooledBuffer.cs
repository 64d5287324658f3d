/*
 * Collects written bytes in rented arrays and joins them once in ToArray. A writer asks for space
 * with GetMemory or GetSpan, fills it and reports the used bytes with Advance. Dispose comes last
 * and only once, as it hands the arrays back to the pool.
 */
using System.Buffers;

namespace Tessary.Api.Json.Codecs;

/// <summary>A buffer that grows without copying its content, by borrowing further arrays from a shared pool.</summary>
internal sealed class PooledBuffer : IBufferWriter<byte>, IDisposable
{
    private const int PieceLength = 1 << 16;

    private readonly List<ArraySegment<byte>> full = [];
    private byte[] piece = ArrayPool<byte>.Shared.Rent(4096);
    private int length;

    public void Advance(int count) => length += count;

    public Memory<byte> GetMemory(int sizeHint = 0)
    {
        // With 4000 of 4096 bytes used and a hint of 200, only 96 are left, so the 4000 are set
        // aside and a new array is rented.
        if (piece.Length - length < Math.Max(sizeHint, 1))
        {
            full.Add(new(piece, 0, length));
            piece = ArrayPool<byte>.Shared.Rent(Math.Max(PieceLength, sizeHint));
            length = 0;
        }

        return piece.AsMemory(length);
    }

    public Span<byte> GetSpan(int sizeHint = 0) => GetMemory(sizeHint).Span;

    public byte[] ToArray()
    {
        var whole = new byte[full.Sum(each => each.Count) + length];
        var end = 0;
        foreach (var each in full.Append(new(piece, 0, length)))
        {
            each.CopyTo(whole, end);
            end += each.Count;
        }

        return whole;
    }

    public void Dispose()
    {
        full.ForEach(each => ArrayPool<byte>.Shared.Return(each.Array!));
        ArrayPool<byte>.Shared.Return(piece);
    }
}
