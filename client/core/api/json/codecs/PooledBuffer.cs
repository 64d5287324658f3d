/*
 * Collects bytes in one array rented from the shared pool. A writer asks GetMemory or GetSpan for
 * room, fills it and calls Advance, after which Written includes the new bytes. Dispose hands the
 * array back, so Written must not be used afterwards.
 */
using System.Buffers;

namespace Tessary.Client.Core.Api.Json.Codecs;

/// <summary>Grows without leaving garbage: what it outgrows serves others again.</summary>
internal sealed class PooledBuffer : IBufferWriter<byte>, IDisposable
{
    private byte[] bytes = ArrayPool<byte>.Shared.Rent(4096);
    private int length;

    public ReadOnlySpan<byte> Written => bytes.AsSpan(0, length);

    public void Advance(int count) => length += count;

    public Memory<byte> GetMemory(int sizeHint = 0)
    {
        // A hint of 0 counts as 1, so the returned memory is never empty.
        if (bytes.Length - length < Math.Max(sizeHint, 1))
        {
            // If 4096 bytes are full and the hint is 20000, four times the size is too little, so
            // 24096 are requested.
            var larger = ArrayPool<byte>.Shared.Rent(Math.Max(bytes.Length * 4, length + sizeHint));
            Written.CopyTo(larger);
            // Must follow the copy, since another renter may overwrite the array at once. Memory
            // handed out earlier is stale from here on.
            ArrayPool<byte>.Shared.Return(bytes);
            bytes = larger;
        }

        return bytes.AsMemory(length);
    }

    public Span<byte> GetSpan(int sizeHint = 0) => GetMemory(sizeHint).Span;

    public void Dispose() => ArrayPool<byte>.Shared.Return(bytes);
}
