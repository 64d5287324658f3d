namespace Tessary.Client.Game.Fellowships.Perks;

public sealed class UpdateFellowshipProgressionCommand : Command;

public sealed class UpgradePerkFellowshipProgressionCommand : Command<IPerk>;

public sealed class ResetFellowshipPerksCommand : Command;

/// <summary>Unlocks the fellowship's next tournament chest with the points that the fellowship has saved.</summary>
public sealed class UnlockTournamentChestWithArchivePointsCommand : Command;

/// <summary>Unlocks the fellowship's next crystal in the spire with the orbs that the fellowship has saved.</summary>
public sealed class UnlockCrystalWithArchivePointsCommand : Command;
