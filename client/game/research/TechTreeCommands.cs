namespace Tessary.Client.Game.Research;

public sealed class LoadTechTreeStartupCommand : Command;
