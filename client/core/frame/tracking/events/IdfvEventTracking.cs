namespace Tessary.Client.Core.Frame.Tracking.Events;

/// <summary>How storing the identifier for vendors at the market went.</summary>
public sealed class IdfvEventTracking(IdfvEventTracking.Status status) : CustomEvent("IDFV", ("status", status))
{
    public enum Status
    {
        Success,
        Error,
    }
}
