using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap.Tournaments;

public sealed class RequestTournamentProvincesOverviewCommand : Command;

public sealed class RequestTournamentPointsArchiveUpdateCommand : Command;

public sealed class RequestTournamentOverviewCommand : Command;

/// <summary>Pays diamonds to open the province immediately.</summary>
public sealed class RequestTournamentInstantUpgradeCommand : Command<ITournamentProvince>;

/// <summary>Loads the areas of the world map that contain the provinces of the tournament.</summary>
public sealed class RequestTournamentProvincesCommand : Command;

public sealed class OpenBonusReachedDialogCommand : Command;

public sealed class SaveChestTransitionAnimationPlayedCommand : Command;
