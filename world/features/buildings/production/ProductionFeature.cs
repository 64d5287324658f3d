namespace Tessary.World.Features;

internal sealed class ProductionFeature : Feature
{
    public override void StartUp(Turn turn, StartupVO data) =>
        turn.Responses.AddRange(Changes.QueuesOf(turn.City, turn.City.Buildings));

    public override bool UseOn(Turn turn, InstantItem item, TargetVO target)
    {
        if (target is not BuildingTargetVO { entityId: var id } || item.SecondsSaved == 0)
            return false;
        turn.Awaited.Add(id);
        return Production.Shorten(turn.City, turn.City.Get(id), item.SecondsSaved);
    }
}
