/*
 * Write access to the weather state, kept apart from `IWeatherDataProvider` for readers.
 */
namespace Tessary.Client.Game.City.Weather;

public interface IWeatherManipulator
{
    void SetIsInGameWeatherActive(bool isActive);
}
