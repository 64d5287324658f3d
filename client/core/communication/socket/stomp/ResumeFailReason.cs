namespace Tessary.Client.Core.Communication.Socket.Stomp;

/// <summary>Why the server could not send the messages that the client had missed while it was disconnected.</summary>
public enum ResumeFailReason
{
    Unknown,
    FeatureNotEnabled,
    InvalidUuid,
    CacheMiss,
}
