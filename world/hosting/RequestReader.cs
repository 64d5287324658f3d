using System.Globalization;
using System.Net;
using System.Text;

namespace Tessary.World.Hosting;

/// <summary>Makes requests of the bytes that come in over a connection, however they are cut into pieces.</summary>
internal sealed class RequestReader
{
    private const int MaxHeadBytes = 32 * 1024, MaxBodyBytes = 256 * 1024;

    private readonly byte[] buffer = GC.AllocateUninitializedArray<byte>(MaxHeadBytes);
    private readonly MemoryStream body = new();
    private Request? request;
    private Part next;
    private int start, end, headBytes, missing;

    private enum Part
    {
        RequestLine,
        Header,
        Body,
        ChunkSize,
        Chunk,
        ChunkEnd,
        Trailer,
    }

    /// <summary>Where the next bytes belong. It is never empty once <see cref="Take"/> has asked for more.</summary>
    public Memory<byte> Room => buffer.AsMemory(end);

    /// <summary>Whether more has come in than the requests that were taken.</summary>
    public bool HasMore => start < end;

    /// <summary>Whether nothing of a body has come in because the client waits for a word that it is wanted.</summary>
    public bool IsWordAwaited => next is Part.Body or Part.ChunkSize && !HasMore && body.Length == 0 && request!.AwaitsWord;

    /// <summary>To be called with the number of bytes that were put into the <see cref="Room"/>.</summary>
    public void Add(int count) => end += count;

    /// <summary>The next request with all of its body, or null if more must come in first.</summary>
    /// <exception cref="UnreadableRequestException">There will be no further request.</exception>
    public Request? Take()
    {
        while (ReadPart())
        {
            if (next != Part.RequestLine)
                continue;
            request!.Body = body.ToArray();
            body.SetLength(0);
            body.Capacity = 0;
            headBytes = 0;
            return request;
        }

        buffer.AsSpan(start, end - start).CopyTo(buffer);
        (start, end) = (0, end - start);
        return end < buffer.Length ? null : throw new UnreadableRequestException(HttpStatusCode.RequestHeaderFieldsTooLarge);
    }

    /// <summary>False if more must come in first.</summary>
    private bool ReadPart()
    {
        if (next is Part.Body or Part.Chunk)
            return ReadBody();
        if (ReadLine() is not { } line)
            return false;
        switch (next)
        {
            case Part.RequestLine:
                request = new Request(line);
                next = Part.Header;
                break;
            case Part.Header when line != "":
                request!.AddHeader(line);
                break;
            case Part.Header:
                request!.Resolve();
                next = BodyOf(request);
                break;
            case Part.ChunkSize:
                Expect(line.Split(';')[0], NumberStyles.AllowHexSpecifier);
                next = missing > 0 ? Part.Chunk : Part.Trailer;
                headBytes = 0;
                break;
            case Part.ChunkEnd:
                next = line == "" ? Part.ChunkSize : throw new UnreadableRequestException();
                break;
            case Part.Trailer when line == "":
                next = Part.RequestLine;
                break;
        }

        return true;
    }

    private bool ReadBody()
    {
        var count = Math.Min(missing, end - start);
        body.Write(buffer, start, count);
        start += count;
        missing -= count;
        if (missing > 0)
            return false;
        next = next == Part.Body ? Part.RequestLine : Part.ChunkEnd;
        return true;
    }

    private string? ReadLine()
    {
        var rest = buffer.AsSpan(start, end - start);
        var length = rest.IndexOf((byte)'\n');

        // Another protocol, such as TLS, may wait for an answer before it ends a line.
        if (length < 0)
            return rest is [< (byte)' ' and not (byte)'\r', ..] ? throw new UnreadableRequestException() : null;
        if (length == 0 || rest[length - 1] != '\r')
            throw new UnreadableRequestException();
        start += length + 1;
        headBytes += length + 1;
        if (headBytes > MaxHeadBytes)
            throw new UnreadableRequestException(HttpStatusCode.RequestHeaderFieldsTooLarge);
        var line = Encoding.Latin1.GetString(rest[..(length - 1)]);
        foreach (var letter in line)
        {
            if (letter is < ' ' and not '\t' or '\x7f')
                throw new UnreadableRequestException();
        }

        return line;
    }

    private Part BodyOf(Request asked)
    {
        var (length, coding) = (asked["Content-Length"], asked["Transfer-Encoding"]);
        if (coding is not null)
        {
            return length is null && coding.Equals("chunked", StringComparison.OrdinalIgnoreCase)
                ? Part.ChunkSize : throw new UnreadableRequestException();
        }

        Expect(length ?? "0", NumberStyles.None);
        return missing > 0 ? Part.Body : Part.RequestLine;
    }

    private void Expect(string size, NumberStyles style)
    {
        if (!ulong.TryParse(size, style, CultureInfo.InvariantCulture, out var bytes))
            throw new UnreadableRequestException();
        missing = bytes <= (ulong)(MaxBodyBytes - body.Length)
            ? (int)bytes : throw new UnreadableRequestException(HttpStatusCode.RequestEntityTooLarge);
    }
}
