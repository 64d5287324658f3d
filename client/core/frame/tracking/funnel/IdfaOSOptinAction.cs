namespace Tessary.Client.Core.Frame.Tracking.Funnel;

/// <summary>What happened to the operating system's tracking prompt. The server receives the names of these values.</summary>
public enum IdfaOSOptinAction
{
    accept,
    decline,
    suppressed,
    shown,
}
