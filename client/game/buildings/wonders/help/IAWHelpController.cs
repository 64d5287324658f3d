/*
 * Declares calls that show another player's wonders by player id, and a reload.
 */
namespace Tessary.Client.Game.Buildings.Wonders.Help;

public interface IAWHelpController
{
    void DisplayOtherPlayersAWHelpOption(int playerId);

    void ReloadOtherPlayerModel();

    void DisplayOtherPlayersAW(int playerId);
}
