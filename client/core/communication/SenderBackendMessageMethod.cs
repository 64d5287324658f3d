using Tessary.Api;

namespace Tessary.Client.Core.Communication;

/// <summary>Sends a batch of requests once. The callback is told the outcome, possibly before this method returns.</summary>
public delegate void SenderBackendMessageMethod(ServerRequest[] requests, IRequestCallback callback, ITimeoutSettings settings);
