namespace Tessary.Api.Json;

/// <summary>Receives a decoder's messages about data that it had to skip or guess. Called on the decoding thread.</summary>
public interface IWireLog
{
    void Warning(string message);

    void Error(string message);

    /// <summary>Notes a detail that may help to explain a later error.</summary>
    void Breadcrumb(string message);
}
