/*
 * Wires the communication layer together: signals with the class that fires them, commands with
 * the controller methods that run them, and models and controllers with the interfaces they are
 * offered under. Callers can therefore execute a command or ask for an interface without knowing
 * the class behind it. Failed requests meet in RequestRetryController, which runs three of the
 * commands and alone receives the setters of the retry model.
 */
using Tessary.Client.Core.Communication.Http;
using Tessary.Client.Core.Communication.Requests;
using Tessary.Client.Core.Communication.Retry;
using Tessary.Client.Core.Communication.Socket;
using Tessary.Client.Core.Libraries.Messaging;
using Tessary.Client.Engine.Ui.Dialogs.Errors;

namespace Tessary.Client.Core.Communication;

public sealed class CommunicationConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<RequestSucceededSignal>().FiredBy<AbstractServerRequestManager>();
        Signal<RequestFailedSignal>().FiredBy<AbstractServerRequestManager>();
        Signal<RequestRetriedSignal>().FiredBy<AbstractServerRequestManager>();
        Signal<LongRequestRunningSignal>().FiredBy<AbstractServerRequestManager>();
    }

    protected override void BindCommands()
    {
        Command<RetryAllPendingRequestsCommand>().To((RequestRetryController c) => c.ResendAllRetryableRequest);
        Command<SendWaitingRequestsAheadCommand>().To((RequestRetryController c) => c.SendAhead);
        Command<AutomaticRequestRetriesFailed>().To((RequestRetryController c) => c.AutomaticRequestRetriesFailed);
        // The popup controller is named by its interface, which this class does not bind, so
        // another configuration has to.
        Command<OpenUnrecoverableErrorPopupCommand>().To((IErrorPopupController c) => c.OpenUnrecoverableErrorPopup);
        Command<OpenGenericErrorPopupCommand>().To((IErrorPopupController c) => c.OpenGenericErrorPopup);
    }

    protected override void BindModels()
    {
        // The setters are limited to the retry controller, which keeps changes to the waiting
        // requests in one place.
        Model<RetryableRequestsModel>().As<IRetryableRequestsModel>()
            .As<IRetryableRequestsModelSetters>(onlyFor: typeof(RequestRetryController));
        Model<HttpRequestModel>().As<IHttpRequestModelDataProvider>().As<IHttpRequestModelManipulator>();
    }

    protected override void BindControllers()
    {
        LazyController<MessageBroker>();
        // One messenger plays three roles. Only the two connections and the fake backend may
        // deliver responses to it, and only the HTTP connection gets it as
        // MessageBackendSubscriber.
        Model<QuorMessageSender>().As<IQuorMessenger>()
            .As<MessageBackendSubscriber>(onlyFor: typeof(HttpBackendConnection))
            .As<BackendMessageReceiver>(
                typeof(HttpBackendConnection), typeof(StompBackendConnection), typeof(IFakeBackendService));
        LazyController<HttpBackendConnection>().As<IBackendConnectionInitializer>();
        LazyController<StompBackendConnection>();
        LazyController<RequestRetryController>();
        LazyController<CommunicationDuplicationChecker>().As<ICommunicationDuplicationChecker>();
        // Not lazy: it is bound under no interface and acts only on bus messages, so it has to
        // exist in order to subscribe.
        Controller<CallbackController>();
    }
}
