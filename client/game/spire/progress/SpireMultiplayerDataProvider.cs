using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Social.Rankings;

namespace Tessary.Client.Game.Spire.Progress;

/// <summary>
/// The progress towards the next crystal, for which the fellowship needs orbs and the player must win encounters.
/// </summary>
public interface ISpireMultiplayerDataProvider
{
    /// <summary>The number of encounters that the player has won.</summary>
    int GetCurrentPlayerProgress();

    /// <summary>The orbs that the player has collected for the fellowship.</summary>
    int GetCurrentPlayerGuildContribution();

    /// <summary>How many crystals the fellowship has reached. For example, 2.5 means that it is halfway to the third.</summary>
    float GetFellowshipProgress();

    int GetCrystalProgressForFellowship();

    /// <summary>The player's or the fellowship's number of crystals, whichever is lower.</summary>
    int GetLeastCrystalProgressForPlayerOrFellowship();

    int TotalOrbs { get; }

    /// <summary>Whether the fellowship has reached more crystals than the player.</summary>
    bool CanPlayerUnlockNextCrystal();

    SpireCrystalState GetCrystalState(int level, int pointId);

    bool FellowshipHasFinishedSpire();

    bool PlayerAndFellowshipHaveFinishedSpire();

    bool PlayerAndFellowshipAreApproachingLastCrystal();
}

public sealed class SpireMultiplayerDataProvider(
    ISpireCrystalModelDataProvider crystals, ISpireRankingDataProvider ranking, IOwnPlayerModelDataProvider ownPlayer)
    : ISpireMultiplayerDataProvider
{
    public int TotalOrbs => ranking.TotalOrbs;

    private ISpireRanking? Own => ranking.GetRanking().Values.FirstOrDefault(each => each.PlayerId == ownPlayer.Id);

    public int GetCurrentPlayerProgress() => Own?.Points ?? 0;

    public int GetCurrentPlayerGuildContribution() => Own?.GuildContribution ?? 0;

    public float GetFellowshipProgress()
    {
        var orbs = TotalOrbs;
        var deltas = crystals.GetOrbsDeltas();
        for (var i = 0; i < deltas.Length; i++)
        {
            if (orbs <= deltas[i])
                return deltas[i] > 0 ? i + (float)orbs / deltas[i] : i;
            orbs -= deltas[i];
        }

        return deltas.Length;
    }

    public int GetCrystalProgressForFellowship() => (int)GetFellowshipProgress();

    public int GetLeastCrystalProgressForPlayerOrFellowship() =>
        Math.Min(GetCrystalProgressForFellowship(), GetCurrentPlayerProgress() / SpireConstants.ENCOUNTERS_PER_CRYSTAL);

    public bool CanPlayerUnlockNextCrystal() =>
        GetCrystalProgressForFellowship() > GetLeastCrystalProgressForPlayerOrFellowship();

    public SpireCrystalState GetCrystalState(int level, int pointId) =>
        crystals.GetCrystal(level, pointId) is not { } crystal || TotalOrbs < crystal.OrbsNeeded ? SpireCrystalState.Locked
        : GetCurrentPlayerProgress() < crystal.PlayerProgressNeeded ? SpireCrystalState.Available
        : SpireCrystalState.Reached;

    public bool FellowshipHasFinishedSpire() => crystals.GetLastCrystal() is { } last && TotalOrbs >= last.OrbsNeeded;

    public bool PlayerAndFellowshipHaveFinishedSpire() =>
        FellowshipHasFinishedSpire() && GetCurrentPlayerProgress() >= crystals.GetLastCrystal()!.PlayerProgressNeeded;

    public bool PlayerAndFellowshipAreApproachingLastCrystal() =>
        crystals.GetLastCrystal()?.Index == GetLeastCrystalProgressForPlayerOrFellowship();
}
