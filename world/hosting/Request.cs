using System.Globalization;
using System.Net;
using System.Text;

namespace Tessary.World.Hosting;

/// <summary>
/// What a client asks for, line by line as it arrives. Whatever two readers could understand in two ways is refused, so that
/// nobody can hide one request, or its host, in another.
/// </summary>
internal sealed class Request
{
    private const int MaxHeaders = 100;

    private readonly Dictionary<string, string> headers = new(StringComparer.OrdinalIgnoreCase);
    private readonly bool isOld;
    private readonly string target;
    private string query = "";

    /// <exception cref="UnreadableRequestException">It is no request line.</exception>
    public Request(string line)
    {
        if (line.Split(' ') is not [var method, var asked, var protocol] || !IsToken(method)
            || !Ascii.IsValid(asked) || asked.Contains('\t'))
            throw new UnreadableRequestException();
        if (protocol is not ("HTTP/1.1" or "HTTP/1.0"))
        {
            throw new UnreadableRequestException(protocol.StartsWith("HTTP/", StringComparison.Ordinal)
                ? HttpStatusCode.HttpVersionNotSupported : HttpStatusCode.BadRequest);
        }

        (Method, target, isOld) = (method, asked, protocol == "HTTP/1.0");
    }

    public string Method { get; }

    /// <summary>Without the query, and decoded but for slashes that are not to divide it.</summary>
    public string Path { get; private set; } = "";

    /// <summary>Whom the client believes to speak to, without the port. Null if it does not say so clearly.</summary>
    public string? HostName => this["Host"]?.Split(':') switch
    {
        [var name] => name,
        [var name, var port] when ushort.TryParse(port, NumberStyles.None, CultureInfo.InvariantCulture, out _) => name,
        _ => null,
    };

    public byte[] Body { get; set; } = [];

    /// <summary>Whether the client wants the connection to end with the answer.</summary>
    public bool IsLast => isOld || Lists("Connection", "close");

    /// <summary>Whether the client sends the body only after a word that it is wanted.</summary>
    public bool AwaitsWord => !isOld && Lists("Expect", "100-continue");

    /// <summary>Null without such a header. If it was given more than once, the values are joined by commas.</summary>
    public string? this[string header] => headers.GetValueOrDefault(header);

    /// <summary>Whether the header holds the word, in any case, among others.</summary>
    public bool Lists(string header, string word) => this[header]?.Contains(word, StringComparison.OrdinalIgnoreCase) == true;

    /// <summary>The first parameter of that name in the query.</summary>
    public string? Parameter(string name)
    {
        foreach (var pair in query.Split('&'))
        {
            if (pair.StartsWith(name, StringComparison.Ordinal) && pair.Length > name.Length && pair[name.Length] == '=')
                return Uri.UnescapeDataString(pair[(name.Length + 1)..].Replace('+', ' '));
        }

        return null;
    }

    /// <exception cref="UnreadableRequestException">It is no header, or one too many.</exception>
    public void AddHeader(string line)
    {
        if (line.Split(':', 2) is not [var name, var text] || !IsToken(name))
            throw new UnreadableRequestException();
        var value = text.Trim(' ', '\t');
        if (!headers.TryAdd(name, value))
            headers[name] += "," + value;
        if (headers.Count > MaxHeaders)
            throw new UnreadableRequestException(HttpStatusCode.RequestHeaderFieldsTooLarge);
    }

    /// <summary>To be called once all headers are there.</summary>
    /// <exception cref="UnreadableRequestException">It is not clear what is asked for, or of whom.</exception>
    public void Resolve()
    {
        var host = this["Host"];
        if (host is null ? !isOld : host.Contains(','))
            throw new UnreadableRequestException();

        // A proxy is sent the whole address.
        var origin = "http://" + host;
        var local = target.StartsWith(origin, StringComparison.OrdinalIgnoreCase) ? target[origin.Length..] : target;
        var mark = local.IndexOf('?');
        if (mark >= 0)
            (local, query) = (local[..mark], local[(mark + 1)..]);
        Path = local.Contains('%')
            ? Uri.UnescapeDataString(local.Replace("%2F", "%252F", StringComparison.OrdinalIgnoreCase)) : local;
        if (!local.StartsWith('/') || Path.Contains('\0'))
            throw new UnreadableRequestException();
    }

    private static bool IsToken(string text)
    {
        foreach (var letter in text)
        {
            if (!char.IsAsciiLetterOrDigit(letter) && !"!#$%&'*+-.^_`|~".Contains(letter))
                return false;
        }

        return text != "";
    }
}
