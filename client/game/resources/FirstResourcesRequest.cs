/*
 * Asks the server for the city's resources when a session begins; the answer is not handled here.
 */
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Frame.GameStates.Startup;

namespace Tessary.Client.Game.Resources;

public sealed class FirstResourcesRequest(IQuorMessenger messageBus) : ISessionStart
{
    public void Begin() => messageBus.SendBackendMessage(new RequestCityResourcesServiceGetResources());
}
