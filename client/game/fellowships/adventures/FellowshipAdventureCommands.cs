namespace Tessary.Client.Game.Fellowships.Adventures;

[Unbuilt]
public sealed class FellowshipAdventureGetOverviewCommand : Command;
