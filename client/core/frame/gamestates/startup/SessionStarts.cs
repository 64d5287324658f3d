namespace Tessary.Client.Core.Frame.GameStates.Startup;

/// <summary>
/// An action, usually a request, that runs after each login, as soon as the city's start-up data has been processed. All classes
/// that implement this interface are found automatically.
/// </summary>
public interface ISessionStart
{
    void Begin();
}

public sealed class SessionStarts(Container container)
{
    private readonly ISessionStart[] starts =
        [.. FeatureParts.Find<ISessionStart>().Select(type => (ISessionStart)container.Create(type))];

    public void Begin() => Array.ForEach(starts, start => start.Begin());
}
