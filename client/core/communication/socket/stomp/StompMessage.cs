using System.Diagnostics.CodeAnalysis;
using System.Text;

namespace Tessary.Client.Core.Communication.Socket.Stomp;

/// <summary>A STOMP frame.</summary>
public interface IStompMessage
{
    /// <summary>Null only if the frame was parsed from an empty text.</summary>
    string? Command { get; }

    /// <inheritdoc cref="Command"/>
    string? Body { get; }

    /// <summary>The header's value, or null. Names are case-sensitive.</summary>
    string? this[string name] { get; }

    /// <summary>Adds or replaces a header. A replaced header keeps its position.</summary>
    /// <exception cref="ArgumentException">
    /// The name or value contains a line break or NUL, which would begin another header or end the frame.
    /// </exception>
    void SetHeader(string name, string? value);

    bool TryGetHeader(string name, [NotNullWhen(true)] out string? value);

    /// <summary>The frame in the form in which it is sent.</summary>
    string ToString();
}

/// <summary>
/// A frame in the server's variant of STOMP 1.2: headers are not escaped, and a "content-length" header is ignored.
/// </summary>
public class StompMessage : IStompMessage
{
    private readonly OrderedDictionary<string, string> headers = [];

    public StompMessage(string command, IEnumerable<KeyValuePair<string, string>>? headers = null) : this(command, "", headers)
    {
    }

    public StompMessage(string command, string body, IEnumerable<KeyValuePair<string, string>>? headers)
    {
        Command = command;
        Body = body;
        foreach (var (name, value) in headers ?? [])
            SetHeader(name, value);
    }

    private StompMessage(StringReader lines)
    {
        Command = lines.ReadLine();
        if (Command is null)
            return;

        while (lines.ReadLine() is { Length: > 0 } line)
        {
            if (line.Split(':', 2) is [var name, var value])
                headers.TryAdd(name, value);
        }

        Body = ParseFrameBody(lines);
    }

    public string? Command { get; protected set; }

    public string? Body { get; protected set; }

    public IReadOnlyDictionary<string, string> Headers => headers;

    public string? this[string name]
    {
        get => headers.GetValueOrDefault(name);
        set => SetHeader(name, value);
    }

    /// <summary>Parses a received text. If a header is repeated, its first value counts.</summary>
    public static StompMessage FromMessage(string? text) => new(new StringReader(text ?? ""));

    public bool HasHeader(string name) => headers.ContainsKey(name);

    public bool TryGetHeader(string name, [NotNullWhen(true)] out string? value) => headers.TryGetValue(name, out value);

    public void SetHeader(string name, string? value)
    {
        if ((name + value).AsSpan().ContainsAny("\r\n\0"))
            throw new ArgumentException("A STOMP header cannot hold a line end or NUL.", nameof(value));
        headers[name] = value ?? "";
    }

    public sealed override string ToString() =>
        $"{Command}\n{string.Concat(headers.Select(header => $"{header.Key}:{header.Value}\n"))}\n{Body}\0";

    private static string ParseFrameBody(StringReader lines)
    {
        var body = new StringBuilder();
        while (lines.ReadLine() is { } line)
        {
            if (line.EndsWith('\0'))
                return body.Append(line.AsSpan(..^1)).ToString();
            body.Append(line).Append('\n');
        }

        return body.ToString();
    }
}
