/*
 * Adds streets to the player's plan and takes them back.
 */
namespace Tessary.Client.Game.City.Streets;

public interface IScheduledStreetsModelSetter
{
    void ScheduledStreet(ICityEntity entity);

    void RevertLastStreet();

    void RevertAllStreets();
}
