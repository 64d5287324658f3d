using Tessary.Client.Core.Communication.Requests;
using Tessary.Client.Engine.Ui.Dialogs.Errors;

namespace Tessary.Client.Core.Communication;

public sealed class OpenUnrecoverableErrorPopupCommand : Command<IError?>;

public sealed class OpenGenericErrorPopupCommand : Command<ErrorPopupConfiguration>;

/// <summary>Keeps a batch whose silent retries are used up until the player wants to try again.</summary>
public sealed class AutomaticRequestRetriesFailed : Command<IRequestManager, IError>;

public sealed class RetryAllPendingRequestsCommand : Command;

/// <summary>Sends what waits for the player ahead of a batch that is about to leave.</summary>
public sealed class SendWaitingRequestsAheadCommand : Command;
