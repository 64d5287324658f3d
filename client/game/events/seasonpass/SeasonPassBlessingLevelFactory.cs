/*
 * Calculates the levels after the last regular one, which all cost the same experience, and keeps
 * each one by season and number until Invalidate.
 */
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Resources.BasicValues;

namespace Tessary.Client.Game.Events.SeasonPass;

public interface ISeasonPassBlessingLevelFactory
{
    /// <summary>
    /// Returns the blessing level with this number, or null if there is none. Blessing levels follow the regular levels.
    /// </summary>
    ISeasonPassLevel? GetBlessingLevel(int blessingLevel);
}

public sealed class SeasonPassBlessingLevelFactory(
    ISeasonPassLevelModelDataProvider levels, IBasicValuesModelDataProvider basicValues, ISeasonalEventsModelDataProvider events)
    : InvalidatableModel, ISeasonPassBlessingLevelFactory
{
    private readonly Dictionary<(int Season, int Level), ISeasonPassLevel> known = [];

    public ISeasonPassLevel? GetBlessingLevel(int blessingLevel)
    {
        var key = (events.GetActiveSeason()?.EventId ?? 0, blessingLevel);
        if (known.TryGetValue(key, out var level))
            return level;
        var cost = basicValues.GetSeasonPassBlessingCost();
        // A null result is not stored, so a number without a level is checked again at the next
        // call.
        if (cost <= 0 || levels.GetLevels().LastOrDefault() is not { } last || blessingLevel <= last.Id)
            return null;
        // If the last regular level is 30 and ends at 3000, and a blessing costs 200, level 32
        // ends at 3000 + 200 * 2 = 3400 and starts at 3200.
        var end = last.TotalXpLevelRangeEnd + cost * (blessingLevel - last.Id);
        return known[key] = new SeasonPassBlessingLevel(blessingLevel, cost, end - cost, end);
    }

    public override void Invalidate() => known.Clear();
}
