/*
 * Holds one crystal's goal and rewards.
 */
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Spire;

public sealed record SpireCrystalConfig(
    int Index, int Level, int PointId, int OrbsNeeded, int OrbsDelta, int GuildXp, IReadOnlyList<IReward> Rewards) : ISpireCrystalConfig
{
    /// <summary>
    /// Index starts at 0: with 4 encounters per crystal, index 0 needs 4 wins and index 2 needs 12.
    /// </summary>
    public int PlayerProgressNeeded => SpireConstants.ENCOUNTERS_PER_CRYSTAL * (Index + 1);
}
