using Tessary.Api.Json;

namespace Tessary.Client.Core.Communication;

/// <summary>Writes the messages of the JSON decoders to the client's log. Can be used on any thread.</summary>
public sealed class WireLog : IWireLog
{
    public static readonly WireLog Instance = new();

    public void Warning(string message) => Log.Warning(message);

    public void Error(string message) => Log.Error(message);

    public void Breadcrumb(string message) => ErrorTracking.Log(message);
}
