/*
 * Copies the running battle and diplomacy from the startup data into the model, including null,
 * once CoreModelsStartupParser has had its turn.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Core.Frame.Startup;

namespace Tessary.Client.Core.Frame.RunningActivities;

[After(typeof(CoreModelsStartupParser))]
public sealed class RunningActivitiesStartupParser(IRunningActivitiesModelManipulator activities) : IStartupParser
{
    public void Parse(StartupVO startup)
    {
        activities.SetRunningBattle(startup.runningBattle);
        activities.SetRunningDiplomacy(startup.runningDiplomacy);
    }
}
