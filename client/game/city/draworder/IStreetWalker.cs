using Tessary.Client.Game.City.Streets;

namespace Tessary.Client.Game.City.DrawOrder;

/// <summary>What the draw order needs to know of a street character.</summary>
public interface IStreetWalker
{
    IStreetGridData? CurrentStreetData { get; }
}
