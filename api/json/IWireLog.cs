namespace Tessary.Api.Json;

/// <summary>Hears what a decoder had to skip or guess. Called on the decoding thread.</summary>
public interface IWireLog
{
    void Warning(string message);

    void Error(string message);

    /// <summary>Too small for the log, but worth having beside a later error.</summary>
    void Breadcrumb(string message);
}
