namespace Tessary.Client.Game.Fellowships.Progression;

public sealed class UpdateFellowshipProgressionCommand : Command;

public sealed class UpgradePerkFellowshipProgressionCommand : Command<IPerk>;

public sealed class ResetFellowshipPerksCommand : Command;
