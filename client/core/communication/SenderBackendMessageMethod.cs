using Tessary.Api;

namespace Tessary.Client.Core.Communication;

/// <summary>Sends a batch once and reports to the callback, at once or later.</summary>
public delegate void SenderBackendMessageMethod(ServerRequest[] requests, IRequestCallback callback, ITimeoutSettings settings);
