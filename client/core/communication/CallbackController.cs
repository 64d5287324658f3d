/*
 * Answers a server message that names a service and a method by sending a request. The bus
 * delivers each ResponseCallbackServiceCall to OnCall, which picks the request by the method name
 * and passes it to SendBackendMessage.
 */
using Tessary.Api;
using Tessary.Api.Services;

namespace Tessary.Client.Core.Communication;

/// <summary>Sends the request that the server asks the client to send.</summary>
public sealed class CallbackController : QuorController
{
    private const string NEIGHBORLY_HELP_SERVICE_METHOD = "updateEntityCultureEffect";
    private const string EVENT_UPDATE_SERVICE_METHOD = "requestEventsUpdate";

    protected override void SubscribeToBus() => Subscribe<ResponseCallbackServiceCall>(OnCall);

    /// <summary>
    /// The service name is not compared for the two known methods; it is used only when the method
    /// is unknown.
    /// </summary>
    private void OnCall(ResponseCallbackServiceCall call) => MessageBus.SendBackendMessage(call.ResponseData.method switch
    {
        NEIGHBORLY_HELP_SERVICE_METHOD => new RequestCityInformationServiceGetCulture(),
        EVENT_UPDATE_SERVICE_METHOD => new RequestSeasonalEventsServiceRequestEventsUpdate(),
        var method => UnknownRequest(call.ResponseData.service, method),
    });

    /// <summary>
    /// Logs the unknown pair, yet still returns a request built from both names, so the call is
    /// sent rather than dropped.
    /// </summary>
    private static ServerRequest UnknownRequest(string service, string method)
    {
        var message = $"Unknown callback received from Service '{service}', method '{method}'.";
        ErrorTracking.Log(message);
        TagLog.Log<Tags.CallbackServiceCall>(message);
        return new CustomServerRequest(service, method, typeof(CustomServerRequest));
    }
}
