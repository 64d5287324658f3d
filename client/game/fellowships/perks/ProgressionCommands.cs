namespace Tessary.Client.Game.Fellowships.Perks;

public sealed class UpdateFellowshipProgressionCommand : Command;

public sealed class UpgradePerkFellowshipProgressionCommand : Command<IPerk>;

public sealed class ResetFellowshipPerksCommand : Command;

/// <summary>Spends the fellowship's saved points on its next chest.</summary>
public sealed class UnlockTournamentChestWithArchivePointsCommand : Command;

/// <summary>Spends the fellowship's saved orbs on its next crystal.</summary>
public sealed class UnlockCrystalWithArchivePointsCommand : Command;
