using System.Diagnostics.CodeAnalysis;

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
