namespace Tessary.Client.Core.Libraries.SingleSignOn;

/// <summary>A failure as it crosses the bridge.</summary>
public sealed record SingleSignOnErrorNative(SingleSignOnProvider Provider, SingleSignOnError? Error);
