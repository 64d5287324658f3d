using System.Text;

namespace Tessary.World.Push;

/// <summary>A STOMP frame in the client's dialect: headers are not escaped, and a NUL ends the frame.</summary>
internal sealed record Frame(string Command, Dictionary<string, string> Headers)
{
    public string Body { get; private init; } = "";

    /// <summary>Reads the command, the headers and the body of a frame. If a header occurs twice, the first one counts.</summary>
    public static Frame Parse(string text)
    {
        using var lines = new StringReader(text);
        var end = text.Replace("\r\n", "\n").IndexOf("\n\n", StringComparison.Ordinal);
        var body = end < 0 ? "" : text.Replace("\r\n", "\n")[(end + 2)..].TrimEnd('\n').TrimEnd('\0');
        var frame = new Frame(lines.ReadLine() ?? "", []) { Body = body };
        while (lines.ReadLine() is { Length: > 0 } line)
        {
            if (line.Split(':', 2) is [var name, var value])
                frame.Headers.TryAdd(name, value);
        }

        return frame;
    }

    public static byte[] Write(
        string command, ReadOnlySpan<(string Name, string? Value)> headers, ReadOnlySpan<byte> body = default)
    {
        var head = new StringBuilder(command).Append('\n');
        foreach (var (name, value) in headers)
        {
            if (value is not null)
                head.Append(name).Append(':').Append(value).Append('\n');
        }

        return [.. Encoding.UTF8.GetBytes(head.Append('\n').ToString()), .. body, 0];
    }
}
