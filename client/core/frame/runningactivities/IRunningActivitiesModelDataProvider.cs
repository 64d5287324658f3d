/*
 * Gives read access to the running battle and diplomacy, either of which can be null.
 */
namespace Tessary.Client.Core.Frame.RunningActivities;

public interface IRunningActivitiesModelDataProvider
{
    bool HasRunningBattle();

    bool HasRunningDiplomacy();

    RunningBattle? GetRunningBattle();

    RunningDiplomacy? GetRunningDiplomacy();
}
