using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap.Tournaments;

public sealed class RequestTournamentProvincesOverviewCommand : Command;

public sealed class RequestTournamentPointsArchiveUpdateCommand : Command;

public sealed class RequestTournamentOverviewCommand : Command;

/// <summary>Pays premium to open the province now.</summary>
public sealed class RequestTournamentInstantUpgradeCommand : Command<ITournamentProvince>;

/// <summary>Has the world map learn the areas of all provinces in the overview.</summary>
public sealed class RequestTournamentProvincesCommand : Command;

public sealed class OpenBonusReachedDialogCommand : Command;

public sealed class SaveChestTransitionAnimationPlayedCommand : Command;
