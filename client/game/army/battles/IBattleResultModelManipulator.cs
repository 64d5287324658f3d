using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Army.Battles;

public interface IBattleResultModelManipulator
{
    /// <summary>A battle begins, and what an earlier one brought no longer counts.</summary>
    void Forget();

    void Update(InstantSpireBattleResultVO vo);

    void Update(InstantBattleResultVO vo);

    void Update(SpireBattleStateVO vo);

    /// <summary>Units of the last battle were revived.</summary>
    void Update(RevivedUnitVO vo);
}
