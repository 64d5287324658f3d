namespace Tessary.Api.Json;

/// <summary>Decodes the body of a reply or of a pushed frame.</summary>
public interface IServerResponsesConverter
{
    /// <summary>
    /// Null unless the body is a whole JSON array. A response that cannot be built is logged and left out; an item that is null
    /// on the wire stays null.
    /// </summary>
    List<ServerResponse?>? CreateResponses(ReadOnlySpan<byte> body);

    /// <inheritdoc cref="CreateResponses"/>
    List<ServerResponse?>? CreateResponsesFromString(string text);
}
