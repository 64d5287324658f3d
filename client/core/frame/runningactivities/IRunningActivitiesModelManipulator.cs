/*
 * Gives write access to the running activities. The setters also accept null, which the startup
 * parser passes on.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Core.Frame.RunningActivities;

public interface IRunningActivitiesModelManipulator
{
    void SetRunningBattle(RunningBattleVO? battle);

    void ClearRunningBattle();

    void SetRunningDiplomacy(SpireRunningDiplomacyVO? diplomacy);

    void ClearRunningDiplomacy();
}
