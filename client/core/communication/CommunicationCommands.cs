using Tessary.Client.Core.Communication.Requests;
using Tessary.Client.Engine.Ui.Dialogs.Errors;

namespace Tessary.Client.Core.Communication;

public sealed class OpenUnrecoverableErrorPopupCommand : Command<IError?>;

public sealed class OpenGenericErrorPopupCommand : Command<ErrorPopupConfiguration>;

/// <summary>
/// Keeps a request until the player wants to try again, or the server can be reached again. Used after all silent retries have
/// failed.
/// </summary>
public sealed class AutomaticRequestRetriesFailed : Command<IRequestManager, IError>;

public sealed class RetryAllPendingRequestsCommand : Command;

/// <summary>
/// Repeats the requests that wait for the player to try again. Used before a newer batch is sent, to keep the order.
/// </summary>
public sealed class SendWaitingRequestsAheadCommand : Command;
