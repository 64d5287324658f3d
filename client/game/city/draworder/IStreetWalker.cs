using Tessary.Client.Game.City.Streets;

namespace Tessary.Client.Game.City.DrawOrder;

/// <summary>The part of a street character that is needed to compute the drawing order.</summary>
public interface IStreetWalker
{
    IStreetGridData? CurrentStreetData { get; }
}
