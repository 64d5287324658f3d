namespace Tessary.World.Features;

internal sealed class ProductionFeature : Feature
{
    public override void StartUp(Turn turn, StartupVO data) =>
        turn.Responses.AddRange(Changes.QueuesOf(turn.City, turn.City.Buildings));
}
