using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Startup;

namespace Tessary.Client.Game.Army.Battles;

public sealed class RunningActivitiesStartupParser(IRunningActivitiesModelManipulator activities) : IStartupParser
{
    public void Parse(StartupVO startup)
    {
        activities.SetRunningBattle(startup.runningBattle);
        activities.SetRunningDiplomacy(startup.runningDiplomacy);
    }
}
