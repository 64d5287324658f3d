/*
 * Adds completion to a province, and is the type that the visit command and signals carry.
 */
namespace Tessary.Client.Game.WorldMap;

public interface IGoodProvince : IWorldMapProvince
{
    bool IsCompleted { get; }
}
