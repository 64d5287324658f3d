/*
 * Declares displays for another player, chosen by id, and a model reload.
 */
namespace Tessary.Client.Game.Research.Wonders.Help;

public interface IAWHelpController
{
    void DisplayOtherPlayersAWHelpOption(int playerId);

    void ReloadOtherPlayerModel();

    void DisplayOtherPlayersAW(int playerId);
}
