using Tessary.Client.Game.Spire.Progress;

namespace Tessary.Client.Game.Spire.Rounds;

/// <summary>Finds the rounds of a spire by the subtype of its event. A round is a period in which the spire is open.</summary>
public interface ISpireRoundsDataProvider
{
    ComingSpireRound? GetComingSpireRound(string subtype);

    RunningSpireRound? GetRunningSpireRound(string subtype);

    LastSpireRound? GetLastSpireRound(string subtype);

    List<EndedSpireRound> GetEndedSpireRounds(string subtype);

    /// <summary>The state of the crystal for a player whose last completed point is the given one.</summary>
    SpireCrystalState GetCrystalState(ISpireCrystalConfig? crystal, int level, int pointId, int totalOrbs);

    /// <summary>Whether this number of orbs is enough for the last crystal of the running spire.</summary>
    bool IsSpireRoundFinished(int totalOrbs);

    SpirePlayerProgressState GetPlayerProgressState(int pointId, int level);
}

public sealed class SpireRoundsDataProvider(ISpireRoundsModelGetter model, ISpireCrystalModelDataProvider crystals)
    : ISpireRoundsDataProvider
{
    public ComingSpireRound? GetComingSpireRound(string subtype) =>
        Of<ComingSpireRound>(subtype, SpireRoundType.Coming).FirstOrDefault();

    public RunningSpireRound? GetRunningSpireRound(string subtype) =>
        Of<RunningSpireRound>(subtype, SpireRoundType.Running).FirstOrDefault();

    public LastSpireRound? GetLastSpireRound(string subtype) => Of<LastSpireRound>(subtype, SpireRoundType.Last).FirstOrDefault();

    public List<EndedSpireRound> GetEndedSpireRounds(string subtype) => [.. Of<EndedSpireRound>(subtype, SpireRoundType.Ended)];

    public SpireCrystalState GetCrystalState(ISpireCrystalConfig? crystal, int level, int pointId, int totalOrbs)
    {
        if (crystal is null || totalOrbs < crystal.OrbsNeeded)
            return SpireCrystalState.Locked;

        // From level 2 on, `PlayerProgressNeeded` is too high, because it includes the encounters of lower levels.
        var lastPoint = crystal.Level == 1 ? Math.Max(crystal.PointId, crystal.PlayerProgressNeeded) : crystal.PointId;
        return crystal.Level < level || (crystal.Level == level && pointId >= lastPoint)
            ? SpireCrystalState.Reached
            : SpireCrystalState.Available;
    }

    public bool IsSpireRoundFinished(int totalOrbs) => crystals.GetLastCrystal() is { } last && totalOrbs >= last.OrbsNeeded;

    public SpirePlayerProgressState GetPlayerProgressState(int pointId, int level) => (pointId, level) switch
    {
        (_, > 1) or ( >= 4, _) => SpirePlayerProgressState.ContributedAtLeastFiveOrbs,
        ( >= 1, _) => SpirePlayerProgressState.ContributedAtLeastOneOrb,
        _ => SpirePlayerProgressState.ContributedNone,
    };

    private IEnumerable<T> Of<T>(string subtype, SpireRoundType type) =>
        model.GetSpireRounds().Where(round => round.SpireRoundType == type && round.Subtype == subtype).OfType<T>();
}
