namespace Tessary.Client.Core.Frame.GameStates.Startup;

/// <summary>
/// What a feature asks for or begins as soon as a session's start-up data is in the models. It is found where it lies.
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
