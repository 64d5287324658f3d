using Tessary.Client.Core.Frame.GameStates.Startup;

namespace Tessary.Client.Game.Tutorial;

public sealed class TutorialSessionStart(ITutorialModelSetter tutorial) : IFirstRequest
{
    public void Send() => tutorial.CacheStateAtSessionStart();
}
