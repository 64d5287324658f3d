namespace Tessary.Client.Game.WorldMap;

public sealed class WorldMapStartupCommand : Command;
