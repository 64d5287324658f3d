/*
 * Records at session start whether the tutorial is due, before it can begin.
 */
using Tessary.Client.Core.Frame.GameStates.Startup;

namespace Tessary.Client.Game.Tutorial;

public sealed class TutorialSessionStart(ITutorialModelSetter tutorial) : ISessionStart
{
    public void Begin() => tutorial.CacheStateAtSessionStart();
}
