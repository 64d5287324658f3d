/*
 * Replaces or empties the streets of the visited city, without giving access to read them.
 */
namespace Tessary.Client.Game.WorldMap.Visiting;

public interface IVisitingStreetSetter
{
    void SetStreets(List<ICityEntity> streets);

    void Reset();
}
