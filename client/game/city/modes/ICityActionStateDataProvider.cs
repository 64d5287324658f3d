/*
 * Gives read access to the city map's mode, which can be null.
 */
namespace Tessary.Client.Game.City.Modes;

public interface ICityActionStateDataProvider
{
    CityActionState? CurrentState { get; }
}
