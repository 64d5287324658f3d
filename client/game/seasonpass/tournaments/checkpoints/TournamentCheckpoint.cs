/*
 * Turns a checkpoint record into a read-only object at construction, passing its rewards through
 * the converter once so that later reads don't convert again.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.SeasonPass.Tournaments.Checkpoints;

public sealed class TournamentCheckpoint(CheckpointVO vo, IRewardVOConverter rewards) : ITournamentCheckpoint
{
    public int Points { get; } = vo.points;

    public int GuildXp { get; } = vo.guildXP;

    public IReadOnlyList<IReward> Rewards { get; } = rewards.ConvertRewards(vo.rewards);
}
