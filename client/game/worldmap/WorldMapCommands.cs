namespace Tessary.Client.Game.WorldMap;

[Unbuilt]
public sealed class WorldMapStartupCommand : Command;
