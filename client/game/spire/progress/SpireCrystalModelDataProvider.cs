/*
 * Answers questions about the crystals of whichever spire is active at the moment of the call. The
 * active seasonal event supplies the map id, and the crystal set model supplies the sorted list
 * for it. Nothing is cached here, so results follow a change of event at once.
 */
using Tessary.Client.Game.Events.Calendar;

namespace Tessary.Client.Game.Spire.Progress;

/// <summary>The crystals of the running spire. There are no crystals while no spire is running.</summary>
public interface ISpireCrystalModelDataProvider
{
    int[] GetOrbsDeltas();

    IReadOnlyList<ISpireCrystalConfig> GetOrderedCrystals();

    /// <summary>
    /// Takes a position in the ordered list and returns null, without logging, if it is out of
    /// range.
    /// </summary>
    ISpireCrystalConfig? GetCrystal(int index);

    ISpireCrystalConfig? GetCrystal(int level, int pointId);

    /// <summary>The number of orbs that the last crystal needs.</summary>
    int GetMaxOrbs();

    ISpireCrystalConfig? GetLastCrystal();
}

public sealed class SpireCrystalModelDataProvider(ISpireCrystalSetModelGetter model, ISeasonalEventsModelDataProvider events)
    : ISpireCrystalModelDataProvider
{
    /// <summary>
    /// The event's subtype doubles as the map id under which the model stores its crystal sets.
    /// </summary>
    private string? RunningSpire => events.GetActiveSeasonalEventByType(SeasonalEventType.SPIRE)?.SubType;

    public int[] GetOrbsDeltas() => [.. GetOrderedCrystals().Select(static crystal => crystal.OrbsDelta)];

    public IReadOnlyList<ISpireCrystalConfig> GetOrderedCrystals() =>
        RunningSpire is { } spire ? model.GetOrderedCrystals(spire) : [];

    public ISpireCrystalConfig? GetCrystal(int index) => GetOrderedCrystals().ElementAtOrDefault(index);

    public ISpireCrystalConfig? GetCrystal(int level, int pointId) =>
        RunningSpire is { } spire ? model.GetCrystal(spire, level, pointId) : null;

    public int GetMaxOrbs() => GetLastCrystal()?.OrbsNeeded ?? 0;

    public ISpireCrystalConfig? GetLastCrystal() => GetOrderedCrystals().LastOrDefault();
}
