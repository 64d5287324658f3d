/*
 * Gives write access to the active player id and the per-player models.
 */
namespace Tessary.Client.Game.Social.Help;

public interface INHModelSetter
{
    int? ActiveOtherPlayerNHPlayerId { set; }

    void RemoveOtherPlayerNHModel(int playerId);

    IOtherPlayerNHModel AddOtherPlayerNHModel(int playerId);
}
