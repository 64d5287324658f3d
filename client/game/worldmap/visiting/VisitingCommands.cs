namespace Tessary.Client.Game.WorldMap.Visiting;

public sealed class RequestVisitedPlayersCityCommand : Command;

public sealed class UnloadVisitedCityCommand : Command;
