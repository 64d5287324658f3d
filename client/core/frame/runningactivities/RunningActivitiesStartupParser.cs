using Tessary.Client.Core.Api.Records;
using Tessary.Client.Core.Frame.Startup;

namespace Tessary.Client.Core.Frame.RunningActivities;

[Place(4)]
public sealed class RunningActivitiesStartupParser(IRunningActivitiesModelManipulator activities) : IStartupParser
{
    public void Parse(StartupVO startup)
    {
        activities.SetRunningBattle(startup.runningBattle);
        activities.SetRunningDiplomacy(startup.runningDiplomacy);
    }
}
