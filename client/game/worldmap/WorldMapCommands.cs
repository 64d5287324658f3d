using Tessary.Client.Game.WorldMap.Encounters;
using Tessary.Client.Game.WorldMap.Provinces;
using Tessary.Client.Game.WorldMap.Scouting;

namespace Tessary.Client.Game.WorldMap;

public sealed class WorldMapStartupCommand : Command;

/// <summary>Requests areas of the map from the server, by their ids.</summary>
public sealed class WorldMapFetchAreasCommand : Command<List<string>>;

public sealed class WorldMapFetchIncompleteProvincesCommand : Command;

public sealed class UpdateProvinceCommand : Command<IWorldMapProvince>;

public sealed class WorldMapStartScoutingCommand : Command<IScoutableProvince>;

public sealed class WorldMapFinishScoutingCommand : Command<IScoutData>;

/// <summary>Pays diamonds to end the scout's trip immediately. Does nothing if the argument is null.</summary>
public sealed class WorldMapInstantFinishScoutingCommand : Command<IScoutData?>;

public sealed class CollectGoldMineCommand : Command<IGoldMineProvince>;

public sealed class WorldMapVisitProvinceCommand : Command<IGoodProvince>;

public sealed class WorldMapLeaveProvinceCommand : Command;

/// <summary>Asks the server for the encounters of a province. The argument is the province's cell.</summary>
public sealed class RequestProvinceInfoCommand : Command<OffsetCoordinate>;

/// <summary>
/// Pays to clear an encounter. If the second argument is true, diamonds replace the goods that the player lacks.
/// </summary>
public sealed class ProvinceNegotiateCommand : Command<IEncounter, bool>;

/// <summary>Marks an encounter as cleared, whether by battle or by payment, and shows its rewards.</summary>
public sealed class UnlockEncounterCommand : Command<UnlockEncounterResult>;

public sealed class ShowEncounterRewardsCommand : Command<UnlockEncounterResult>;
