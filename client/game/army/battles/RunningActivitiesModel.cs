using Tessary.Api.Records;

namespace Tessary.Client.Game.Army.Battles;

public interface IRunningActivitiesModelDataProvider
{
    bool HasRunningBattle();

    bool HasRunningDiplomacy();

    RunningBattle? GetRunningBattle();

    RunningDiplomacy? GetRunningDiplomacy();
}

public interface IRunningActivitiesModelManipulator
{
    void SetRunningBattle(RunningBattleVO? battle);

    void ClearRunningBattle();

    void SetRunningDiplomacy(SpireRunningDiplomacyVO? diplomacy);

    void ClearRunningDiplomacy();
}

/// <summary>Unfinished battles and negotiations. A logout does not clear them, because the next login replaces them.</summary>
public sealed class RunningActivitiesModel : IRunningActivitiesModelDataProvider, IRunningActivitiesModelManipulator
{
    private RunningBattle? runningBattle;
    private RunningDiplomacy? runningDiplomacy;

    public bool HasRunningBattle() => runningBattle is not null;

    public bool HasRunningDiplomacy() => runningDiplomacy is not null;

    public RunningBattle? GetRunningBattle() => runningBattle;

    public RunningDiplomacy? GetRunningDiplomacy() => runningDiplomacy;

    public void SetRunningBattle(RunningBattleVO? battle) => runningBattle = RunningBattle.CreateFromVO(battle);

    public void ClearRunningBattle() => runningBattle = null;

    public void SetRunningDiplomacy(SpireRunningDiplomacyVO? diplomacy) =>
        runningDiplomacy = RunningDiplomacy.CreateFromVO(diplomacy);

    public void ClearRunningDiplomacy() => runningDiplomacy = null;
}
