namespace Tessary.Client.Game.Fellowships.Adventures;

public sealed class FellowshipAdventureGetOverviewCommand : Command;
