namespace Tessary.Client.Core.Communication.Socket.Stomp;

/// <summary>Why the server could not replay what was missed while the client was away.</summary>
public enum ResumeFailReason
{
    Unknown,
    FeatureNotEnabled,
    InvalidUuid,
    CacheMiss,
}
