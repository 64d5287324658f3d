using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.Buildings.Wonders;

public interface IAWHelpModelDataProvider
{
    /// <summary>Returns the other player whose wonders the player is helping with. Null if there is none.</summary>
    IAWHelpOtherPlayerModel? GetCurrentPlayer();

    IPhase? GetPhase(ICityEntityConfig config);
}
