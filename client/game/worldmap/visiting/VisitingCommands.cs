using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.WorldMap.Visiting;

/// <summary>Goes to that player's city.</summary>
public sealed class VisitCityCommand : Command<IBasePlayer>;

public sealed class RequestVisitedPlayersCityCommand : Command;

public sealed class UnloadVisitedCityCommand : Command;
