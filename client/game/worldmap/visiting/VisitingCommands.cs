using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.WorldMap.Visiting;

/// <summary>Opens the city of another player.</summary>
public sealed class VisitCityCommand : Command<IBasePlayer>;

public sealed class RequestVisitedPlayersCityCommand : Command;

public sealed class UnloadVisitedCityCommand : Command;
