/*
 * Answers questions about the city's map without allowing changes.
 */
namespace Tessary.Client.Game.City;

public interface ICityModelDataProvider
{
    GridPosition GetMainHallCenterPosition();
}
