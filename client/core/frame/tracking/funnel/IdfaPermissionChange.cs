namespace Tessary.Client.Core.Frame.Tracking.Funnel;

/// <summary>The tracking permission that the system reports now. Sent by name.</summary>
public enum IdfaPermissionChange
{
    authorized,
    denied,
    not_determined,
    restricted,
}
