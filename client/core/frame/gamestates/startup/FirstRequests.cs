namespace Tessary.Client.Core.Frame.GameStates.Startup;

/// <summary>
/// An action, usually a request, that runs after each login, as soon as the city's start-up data has been processed. All classes
/// that implement this interface are found automatically.
/// </summary>
public interface IFirstRequest
{
    void Send();
}

public sealed class FirstRequests(Container container)
{
    private readonly IFirstRequest[] requests =
        [.. FeatureParts.Find<IFirstRequest>().Select(type => (IFirstRequest)container.Create(type))];

    public void Send() => Array.ForEach(requests, request => request.Send());
}
