namespace Tessary.Api.Json;

/// <summary>Decodes the messages in an HTTP reply or in a frame from the socket.</summary>
public interface IServerResponsesConverter
{
    /// <summary>
    /// Returns null if the body is not a complete JSON array. An item that is no response is logged and left out. An item that is
    /// null in the JSON stays null.
    /// </summary>
    List<ServerResponse?>? CreateResponses(ReadOnlySpan<byte> body);

    /// <inheritdoc cref="CreateResponses"/>
    List<ServerResponse?>? CreateResponsesFromString(string text);
}
