/*
 * Describes one season pass level, its rewards and whether it needs the pass.
 */
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.SeasonPass;

public interface ISeasonPassLevel
{
    int Id { get; }

    IReadOnlyList<IReward> Rewards { get; }

    bool RequiresPass { get; }
}
