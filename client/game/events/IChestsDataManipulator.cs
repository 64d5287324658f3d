namespace Tessary.Client.Game.Events;

public interface IChestsDataManipulator
{
    void SetIdsOfUnavailableChests(List<string>? ids);
}
