using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.Buildings.Wonders;

public interface IAWHelpModelDataProvider
{
    /// <summary>The other player whose wonders are being helped, if any.</summary>
    IAWHelpOtherPlayerModel? GetCurrentPlayer();

    IPhase? GetPhase(ICityEntityConfig config);
}
