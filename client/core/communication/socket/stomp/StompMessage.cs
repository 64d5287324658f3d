using System.Diagnostics.CodeAnalysis;
using System.Text;

namespace Tessary.Client.Core.Communication.Socket.Stomp;

/// <summary>A STOMP frame.</summary>
public interface IStompMessage
{
    /// <summary>Null only for a frame parsed from nothing.</summary>
    string? Command { get; }

    /// <inheritdoc cref="Command"/>
    string? Body { get; }

    /// <summary>The header's value, or null. Names are case-sensitive.</summary>
    string? this[string name] { get; }

    /// <summary>A header that exists keeps its place.</summary>
    /// <exception cref="ArgumentException">Name or value holds a line end or NUL, which would forge another header or
    /// frame.</exception>
    void SetHeader(string name, string? value);

    bool TryGetHeader(string name, [NotNullWhen(true)] out string? value);

    /// <summary>The text on the wire.</summary>
    string ToString();
}

/// <summary>A frame in the server's dialect of STOMP 1.2: nothing is escaped, and only NUL ends the body.</summary>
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

    /// <summary>Parses a received text. Of a repeated header the first value holds.</summary>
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
