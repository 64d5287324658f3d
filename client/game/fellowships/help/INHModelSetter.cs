namespace Tessary.Client.Game.Fellowships.Help;

public interface INHModelSetter
{
    int? ActiveOtherPlayerNHPlayerId { set; }

    void RemoveOtherPlayerNHModel(int playerId);

    IOtherPlayerNHModel AddOtherPlayerNHModel(int playerId);
}
