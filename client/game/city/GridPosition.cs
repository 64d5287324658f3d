namespace Tessary.Client.Game.City;

/// <summary>A cell of the city. From the top corner, X grows to the lower right and Y to the lower left. The default is no cell.</summary>
public readonly record struct GridPosition(int X, int Y)
{
    public bool IsInitialized { get; } = true;
}
