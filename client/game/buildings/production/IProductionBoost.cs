namespace Tessary.Client.Game.Buildings.Production;

/// <summary>One level of the production boost from relics. At the highest level, both numbers are the same.</summary>
public interface IProductionBoost
{
    int RelicsNeededForNextLevel { get; }
    int RelicsNeededForCurrentLevel { get; }
}
