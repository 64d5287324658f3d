namespace Tessary.Client.Game.Spire;

/// <summary>
/// How far the player and the fellowship have come on the way to the crystals. A crystal needs both: the fellowship's orbs, and the
/// encounters that the player has won.
/// </summary>
public interface ISpireMultiplayerDataProvider
{
    /// <summary>The encounters won.</summary>
    int GetCurrentPlayerProgress();

    /// <summary>The orbs that the player has brought.</summary>
    int GetCurrentPlayerGuildContribution();

    /// <summary>In crystals, with the share of the next.</summary>
    float GetFellowshipProgress();

    int GetCrystalProgressForFellowship();

    /// <summary>The crystals that both have reached: the index of the next.</summary>
    int GetLeastCrystalProgressForPlayerOrFellowship();

    int TotalOrbs { get; }

    /// <summary>The fellowship is ahead, and more encounters are all that the next crystal needs.</summary>
    bool CanPlayerUnlockNextCrystal();

    SpireCrystalState GetCrystalState(int level, int pointId);

    bool FellowshipHasFinishedSpire();

    bool PlayerAndFellowshipHaveFinishedSpire();

    bool PlayerAndFellowshipAreApproachingLastCrystal();
}
