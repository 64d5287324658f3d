namespace Tessary.Client.Game.Social.Help;

public interface INHModelDataProvider
{
    /// <summary>Whose buildings the player looks at, to help one of them.</summary>
    int? ActiveOtherPlayerNHPlayerId { get; }

    IOtherPlayerNHModel? GetOtherPlayerNHModel(int playerId);
}
