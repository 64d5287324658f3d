/*
 * Lets WorldMapGameState empty the map's model before loading and on unloading.
 */
namespace Tessary.Client.Game.WorldMap;

[Unbuilt]
public interface IWorldMapModelSetter
{
    void Clear();
}
