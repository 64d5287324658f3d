using Tessary.Api.Records;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.Spire.Rounds;

public interface ISpireRoundsModelGetter
{
    /// <summary>The rounds in the order in which the server has sent them.</summary>
    IReadOnlyList<ISpireRound> GetSpireRounds();
}

public interface ISpireRoundsModelManipulator
{
    /// <summary>Replaces all known rounds. If a round is of an unknown kind, logs an error and leaves the round out.</summary>
    void SetSpireRounds(List<SpireRoundVO> rounds);
}

public sealed class SpireRoundsModel(IDefaultRewardVOConverter rewards, SpireRoundsUpdatedSignal.Trigger updated)
    : InvalidatableModel, ISpireRoundsModelGetter, ISpireRoundsModelManipulator
{
    private List<ISpireRound> rounds = [];

    public IReadOnlyList<ISpireRound> GetSpireRounds() => rounds;

    public void SetSpireRounds(List<SpireRoundVO> rounds)
    {
        this.rounds = [.. rounds.Select(Convert).OfType<ISpireRound>()];
        updated.Fire();
    }

    public override void Invalidate() => rounds = [];

    private ISpireRound? Convert(SpireRoundVO vo)
    {
        switch (vo)
        {
            case ComingSpireRoundVO coming: return new ComingSpireRound(coming);
            case LastSpireRoundVO last: return new LastSpireRound(last, rewards.ConvertRewards(last.rewards));
            case EndedSpireRoundVO ended: return new EndedSpireRound(ended);
            case RunningSpireRoundVO running: return new RunningSpireRound(running);
            default:
                ErrorTracking.RecordException(
                    "SpireRoundVONotSupported", $"Given SpireRoundVO could not be converted: {vo.GetType().Name}");
                return null;
        }
    }
}
