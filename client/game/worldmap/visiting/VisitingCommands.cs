using Tessary.Client.Game.Model.Players;

namespace Tessary.Client.Game.WorldMap.Visiting;

/// <summary>Goes to that player's city.</summary>
[Unbuilt]
public sealed class VisitCityCommand : Command<IBasePlayer>;

[Unbuilt]
public sealed class RequestVisitedPlayersCityCommand : Command;

[Unbuilt]
public sealed class UnloadVisitedCityCommand : Command;
