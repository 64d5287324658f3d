namespace Tessary.Client.Core.Frame.Tracking.Funnel;

/// <summary>The new tracking permission after a change. The server receives the names of these values.</summary>
public enum IdfaPermissionChange
{
    authorized,
    denied,
    not_determined,
    restricted,
}
