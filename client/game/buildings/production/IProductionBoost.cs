namespace Tessary.Client.Game.Buildings.Production;

/// <summary>One step of a relic's boost. On the highest both numbers are the same.</summary>
public interface IProductionBoost
{
    int RelicsNeededForNextLevel { get; }
    int RelicsNeededForCurrentLevel { get; }
}
