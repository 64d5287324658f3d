namespace Tessary.Client.Game.WorldMap.Visiting;

[Unbuilt]
public sealed class RequestVisitedPlayersCityCommand : Command;

[Unbuilt]
public sealed class UnloadVisitedCityCommand : Command;
