using Tessary.Client.Game.City.Streets;

namespace Tessary.Client.Game.City.DrawOrder;

/// <summary>A character that walks on the streets. Provides only the data that is needed to compute the drawing order.</summary>
public interface IStreetWalker
{
    IStreetGridData? CurrentStreetData { get; }
}
