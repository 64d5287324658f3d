using Tessary.Api.Records;
using Tessary.Client.Core.Communication.Requests;

namespace Tessary.Client.Core.Communication;

/// <summary>A try has succeeded; fired before its callback hears of it.</summary>
public sealed class RequestSucceededSignal : Signal<RequestSucceededSignal, IRequestManager>;

/// <summary>
/// A batch has failed for good and will not be sent again. The error is null if an exception prevented the sending.
/// </summary>
public sealed class RequestFailedSignal : Signal<RequestFailedSignal, IRequestManager, IError?>;

/// <summary>A silent retry starts. Only for batches whose settings show the no-internet symbol.</summary>
public sealed class RequestRetriedSignal : Signal<RequestRetriedSignal, IRequestManager>;

/// <summary>A try takes long. Only for batches whose settings show the no-internet symbol.</summary>
public sealed class LongRequestRunningSignal : Signal<LongRequestRunningSignal, IRequestManager>;

/// <summary>The server refused something; compare the code with <see cref="Errors.SoftGameExceptionCodes"/>.</summary>
public sealed class SoftGameExceptionSignal : Signal<SoftGameExceptionSignal, ExceptionVO>;
