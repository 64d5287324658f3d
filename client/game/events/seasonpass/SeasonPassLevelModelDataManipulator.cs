/*
 * Splits the received flat list of levels by season subtype and hands one ordered list per subtype
 * to the model; a null list leaves the model empty.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.Events.SeasonPass;

public interface ISeasonPassLevelModelDataManipulator
{
    /// <summary>Replaces all levels. The levels of each season are numbered in the given order.</summary>
    void SetLevels(List<SeasonPassLevelVO>? levelVos);
}

public sealed class SeasonPassLevelModelDataManipulator(ISeasonPassLevelModelSetter model, IDefaultRewardVOConverter converter)
    : ISeasonPassLevelModelDataManipulator
{
    public void SetLevels(List<SeasonPassLevelVO>? levelVos) =>
        model.SetLevels((levelVos ?? []).GroupBy(vo => vo.subtype ?? "").ToDictionary(season => season.Key, Build));

    private IReadOnlyList<ISeasonPassLevel> Build(IEnumerable<SeasonPassLevelVO> season)
    {
        List<ISeasonPassLevel> levels = [];
        // The count before adding gives the id, so ids start at 1. Each level receives the
        // previous level's range end as its own starting XP, and the first receives 0.
        foreach (var vo in season)
            levels.Add(new SeasonPassLevel(levels.Count + 1, vo, levels.LastOrDefault()?.TotalXpLevelRangeEnd ?? 0, converter));
        return levels;
    }
}
