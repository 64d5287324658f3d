namespace Tessary.Client.Core.Frame.Tracking.Funnel;

/// <summary>What became of the system's tracking prompt. Sent by name.</summary>
public enum IdfaOSOptinAction
{
    accept,
    decline,
    suppressed,
    shown,
}
