/*
 * Computes the raw number behind an effect's displayed value. `Calculate` looks up a function by
 * its id and calls it with the effect, level, upgrade flag and stage. Some functions read only the
 * effect's own data, while others also ask the tournament, population, counter or city models, so
 * their results can change between calls. The numbers are not ready for display: rounding and
 * scaling follow in `BonusValueFormattingProvider`.
 */
using Tessary.Client.Game.Buildings.Population;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.WorldMap.Tournaments;

namespace Tessary.Client.Game.Buildings.Effects;

/// <summary>Calculates the numbers that are shown for effects. Each effect names its calculator by an id.</summary>
public interface IBonusValueCalculationProvider
{
    /// <summary>Returns 0 for an unknown calculator.</summary>
    /// <param name="isUpgrade">Whether <paramref name="level"/> is the building's next level.</param>
    /// <param name="stageLevel">The stage of an evolving building. 0 for other buildings.</param>
    float Calculate(string calculatorId, IEffectConfig effectConfig, int level, bool isUpgrade = false, int stageLevel = 0);

    /// <summary>
    /// Gives the function itself, for callers that supply the arguments later. An unknown id is
    /// reported and gives null.
    /// </summary>
    BonusValueCalculator? GetCalculator(string calculatorId);
}

/// <summary>Contains all calculators that the server's data can refer to.</summary>
public sealed class BonusValueCalculationProvider(
    ITournamentDataProvider tournament,
    IEffectsModelDataProvider effects,
    IPopulationModelDataProvider population,
    IEffectCounterDataProvider counters,
    ICityModelDataProvider city) : IBonusValueCalculationProvider
{
    /// <summary>
    /// Built on first use and then kept. The functions query the models when they are called, so
    /// keeping them does not freeze any numbers. In "self_combined_levels", an upgrade adds the
    /// unscaled value once more: a value of 2 with a source factor of 10 gives 20, or 22 for an
    /// upgrade. In "bonus_population_calculator" the factor includes the base of 1: 1.25 with 1010
    /// residents gives 252.5, rounded down to 252.
    /// </summary>
    private Dictionary<string, BonusValueCalculator> Calculators => field ??= new()
    {
        ["default"] = (effect, level, _, stage) => Factor(effect, level, stage),
        ["default_original"] = (effect, level, _, stage) =>
            stage > 0 ? effect.GetOriginalValueByStage(stage) : effect.GetOriginalValue(level),
        ["result_value"] = (effect, level, _, stage) => Factor(effect, level, stage) + effect.SourceFactor,
        ["basic_value"] = (effect, _, _, _) => effect.SourceFactor,
        ["self_combined_levels"] = (effect, level, isUpgrade, _) =>
            effect.GetFactorByLevel(level) + (isUpgrade ? effect.GetOriginalValue(level) : 0),
        ["original_extra_percentage"] = (effect, level, _, _) => effect.GetOriginalValue(level) - 1,
        ["original_total_percentage"] = (effect, level, _, stage) => SummedFactor(effect, level, stage) + 1,
        ["tournament_province_unlock_time_basic"] = (_, _, _, _) => tournament.GetBaseTournamentProvinceUpgradeTime(),
        ["tournament_province_unlock_time_reduced"] = (effect, level, _, stage) => ReducedUnlockTime(effect, level, stage),
        ["total_population_calculator"] = (_, _, _, _) => population.GetResidencePopulation(),
        ["bonus_population_calculator"] = (effect, level, _, _) =>
            MathF.Floor((effect.GetFactorByLevel(level) - 1) * population.GetResidencePopulation()),
        ["sum_value"] = (effect, level, _, _) => effect.GetOriginalValue(level) + effect.SourceFactor,
        ["effect_counter"] = (effect, _, _, _) => counters.GetCounterForEffect(effect.Id),
        ["combined_levels_ranking"] = (effect, level, _, _) => effect.GetFactorByLevel(level) * MainHallRanking,
        ["town_hall_ranking"] = (_, _, _, _) => MainHallRanking,
        ["aw_levels_sum"] = (effect, level, _, _) => LevelsAboveOrigin(effect, level) + effect.SourceFactor,
    };

    /// <summary>
    /// Falls back to 0 while the city has no main hall, so both ranking calculators then give 0.
    /// </summary>
    private int MainHallRanking => city.GetMainHall()?.CityEntityConfig.RankingPoints ?? 0;

    public float Calculate(
        string calculatorId, IEffectConfig effectConfig, int level, bool isUpgrade = false, int stageLevel = 0) =>
        GetCalculator(calculatorId)?.Invoke(effectConfig, level, isUpgrade, stageLevel) ?? 0;

    public BonusValueCalculator? GetCalculator(string calculatorId)
    {
        // The ids come from the server's data, so an unknown one is reported rather than thrown,
        // and `Calculate` turns the null into 0.
        var calculator = Calculators.GetOptional(calculatorId);
        if (calculator is null)
            ErrorTracking.RecordException("MissingBonusValueCalculator", $"We don't handle the calculator: {calculatorId}");
        return calculator;
    }

    /// <summary>
    /// A stage above 0 replaces the level. With 0.2 for the level and 0.1 for the stage, the result
    /// is 0.1.
    /// </summary>
    private static float Factor(IEffectConfig effect, int level, int stage) =>
        stage > 0 ? effect.GetFactorByStage(stage) : effect.GetFactorByLevel(level);

    /// <summary>
    /// Here a stage above 0 is added to the level instead of replacing it: 0.2 for the level and
    /// 0.1 for the stage give 0.3.
    /// </summary>
    private static float SummedFactor(IEffectConfig effect, int level, int stage) =>
        stage > 0 ? effect.GetFactorByLevelAndStage(level, stage) : effect.GetFactorByLevel(level);

    /// <summary>
    /// The factor is a relative change, so a reduction must be negative: -0.25 with 1000 seconds
    /// gives 750.
    /// </summary>
    private float ReducedUnlockTime(IEffectConfig effect, int level, int stage)
    {
        var seconds = tournament.GetBaseTournamentProvinceUpgradeTime();
        // With neither level nor stage there is no entry to read from the configuration, so the
        // factor comes from the effects model instead.
        var factor = stage > 0 || level > 0
            ? SummedFactor(effect, level, stage)
            : effects.GetEffectFactor(EffectActionName.TOURNAMENT_COOLDOWN_REDUCTION, baseFactor: 1);
        return factor * seconds + seconds;
    }

    /// <summary>
    /// Compares the given level with the one that the city's building has now: level 8 against a
    /// built level of 7 gives 1. Only the effect's first origin is considered. The result is 0 if
    /// there is no origin, the building is not in the city, or its active level is not above 0.
    /// </summary>
    private int LevelsAboveOrigin(IEffectConfig effect, int level) =>
        effect.Origins is [var origin, ..] && city.GetEntityByBaseName(origin)?.ActiveLevel() is > 0 and int built
            ? level - built
            : 0;
}
