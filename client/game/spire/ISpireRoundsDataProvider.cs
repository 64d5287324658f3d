namespace Tessary.Client.Game.Spire;

/// <summary>Asked by the subtype of the spire's event.</summary>
public interface ISpireRoundsDataProvider
{
    ComingSpireRound? GetComingSpireRound(string subtype);

    RunningSpireRound? GetRunningSpireRound(string subtype);

    LastSpireRound? GetLastSpireRound(string subtype);

    List<EndedSpireRound> GetEndedSpireRounds(string subtype);

    /// <summary>For a player whose last completed point is that one of that level.</summary>
    SpireCrystalState GetCrystalState(ISpireCrystalConfig? crystal, int level, int pointId, int totalOrbs);

    /// <summary>Whether so many orbs reach the last crystal of the running spire.</summary>
    bool IsSpireRoundFinished(int totalOrbs);

    SpirePlayerProgressState GetPlayerProgressState(int pointId, int level);
}
