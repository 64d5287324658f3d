using Tessary.Api.Records;
using Tessary.Client.Core.Communication.Requests;

namespace Tessary.Client.Core.Communication;

/// <summary>A request has succeeded. Fired before the request's callback is called.</summary>
public sealed class RequestSucceededSignal : Signal<RequestSucceededSignal, IRequestManager>;

/// <summary>
/// A request or a batch of requests has failed and will not be sent again. The error is null if an exception prevented the
/// sending.
/// </summary>
public sealed class RequestFailedSignal : Signal<RequestFailedSignal, IRequestManager, IError?>;

/// <summary>A silent retry starts. Only fired if the request's settings allow the no-internet symbol.</summary>
public sealed class RequestRetriedSignal : Signal<RequestRetriedSignal, IRequestManager>;

/// <summary>A request takes long. Only fired if the request's settings allow the no-internet symbol.</summary>
public sealed class LongRequestRunningSignal : Signal<LongRequestRunningSignal, IRequestManager>;

/// <summary>The server has refused a request, possibly with a code from <see cref="Errors.SoftGameExceptionCodes"/>.</summary>
public sealed class SoftGameExceptionSignal : Signal<SoftGameExceptionSignal, ExceptionVO>;
