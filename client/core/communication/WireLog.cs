using Tessary.Api.Json;

namespace Tessary.Client.Core.Communication;

/// <summary>Brings the complaints of the JSON decoders into the client's log. Safe on any thread.</summary>
public sealed class WireLog : IWireLog
{
    public static readonly WireLog Instance = new();

    public void Warning(string message) => Log.Warning(message);

    public void Error(string message) => Log.Error(message);

    public void Breadcrumb(string message) => ErrorTracking.Log(message);
}
