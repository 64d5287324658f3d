namespace Tessary.Client.Game.Research.Wonders;

public interface IAWHelpModelDataProvider
{
    /// <summary>The other player whose wonder is being helped, if any.</summary>
    IAWHelpOtherPlayerModel? GetCurrentPlayer();
}
