namespace Tessary.Client.Game.City.Behaviors;

/// <summary>One declared behaviour. An entity keeps the object made from it for as long as this very info applies.</summary>
public interface IBehaviorInfo
{
    IEntityBehavior CreateBehavior(Container container);
}
