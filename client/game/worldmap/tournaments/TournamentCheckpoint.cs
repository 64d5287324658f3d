/*
 * Turns a checkpoint record into a checkpoint, reading the values and converting the rewards once,
 * at construction, not at each access.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.WorldMap.Tournaments;

public sealed class TournamentCheckpoint(CheckpointVO vo, IRewardVOConverter rewards) : ITournamentCheckpoint
{
    public int Points { get; } = vo.points;

    public int GuildXp { get; } = vo.guildXP;

    public IReadOnlyList<IReward> Rewards { get; } = rewards.ConvertRewards(vo.rewards);
}
