using Tessary.Client.Core.Communication.Http;
using Tessary.Client.Core.Communication.Requests;
using Tessary.Client.Core.Communication.Retry;
using Tessary.Client.Core.Communication.Socket;

namespace Tessary.Client.Core.Communication;

public sealed class CommunicationConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Container.BindSignal<RequestSucceededSignal>().FiredBy<AbstractServerRequestManager>();
        Container.BindSignal<RequestFailedSignal>().FiredBy<AbstractServerRequestManager>();
        Container.BindSignal<RequestRetriedSignal>().FiredBy<AbstractServerRequestManager>();
        Container.BindSignal<LongRequestRunningSignal>().FiredBy<AbstractServerRequestManager>();
    }

    protected override void BindCommands()
    {
        Container.BindCommand<RetryAllPendingRequestsCommand>().To((RequestRetryController c) => c.ResendAllRetryableRequest);
        Container.BindCommand<AutomaticRequestRetriesFailed>().To((RequestRetryController c) => c.AutomaticRequestRetriesFailed);
        Container.BindCommand<OpenUnrecoverableErrorPopupCommand>().To((IErrorPopupController c) => c.OpenUnrecoverableErrorPopup);
        Container.BindCommand<OpenGenericErrorPopupCommand>().To((IErrorPopupController c) => c.OpenGenericErrorPopup);
    }

    protected override void BindModels()
    {
        Container.Bind<IRetryableRequestsModel>().To<RetryableRequestsModel>();
        Container.Bind<IRetryableRequestsModelSetters>().To<RetryableRequestsModel>().OnlyFor<RequestRetryController>();
        Container.Bind<IHttpRequestModelDataProvider>().To<HttpRequestModel>();
        Container.Bind<IHttpRequestModelManipulator>().To<HttpRequestModel>();
    }

    protected override void BindControllers()
    {
        Container.Bind<MessageBroker>().ToSelf();
        Container.Bind<IQuorMessenger>().To<QuorMessageSender>();
        Container.Bind<MessageBackendSubscriber>().To<QuorMessageSender>().OnlyFor<HttpBackendConnection>();
        Container.Bind<BackendMessageReceiver>().To<QuorMessageSender>()
            .OnlyFor(typeof(HttpBackendConnection), typeof(StompBackendConnection), typeof(IFakeBackendService));
        Container.Bind<IBackendConnectionInitializer>().To<HttpBackendConnection>();
        Container.Bind<StompBackendConnection>().ToSelf();
        Container.Bind<RequestRetryController>().ToSelf();
        Container.Bind<ICommunicationDuplicationChecker>().To<CommunicationDuplicationChecker>();
        Container.Bind<CallbackController>().ToSelf().NonLazy();
        Container.Bind<SessionEndWatcher>().ToSelf().NonLazy();
    }
}
