/*
 * A test that a city must pass before a character may walk there.
 */
namespace Tessary.Client.Game.City.Views.Inhabitants;

public interface IStreetNPCCondition
{
    bool IsMet(IInhabitedCity city);
}
