using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.SeasonPass.Tournaments;

[Unbuilt]
public sealed class OpenBonusReachedDialogCommand : Command;

/// <summary>Pays premium to open the province now.</summary>
[Unbuilt]
public sealed class RequestTournamentInstantUpgradeCommand : Command<ITournamentProvince>;
