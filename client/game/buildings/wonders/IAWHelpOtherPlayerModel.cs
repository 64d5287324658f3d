using Tessary.Api.Records;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Wonders.Help;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Buildings.Wonders;

/// <summary>Another player who is being helped, and the wonders of that player.</summary>
public interface IAWHelpOtherPlayerModel
{
    /// <summary>The player whose data the server sent last. Null if there is none.</summary>
    IBasePlayer? Player { get; }

    /// <summary>Whether the server has answered the latest request for the player's data.</summary>
    bool IsInitialized { get; set; }

    /// <summary>How many more knowledge points the helped player may be given today; null if unknown or unlimited.</summary>
    int? SpendingLimit { get; }

    IReadOnlyList<AWHelpCardViewData> GetAncientWonders();

    string GetCurrentPlayerName();

    IPhase? GetPhase(ICityEntityConfig config);

    void UpdateData(OtherPlayerAncientWondersVO data);

    /// <summary>Returns the id of the wonder in its owner's city, or 0 if the wonder is not there.</summary>
    int GetCityEntityId(ICityEntityConfig config);

    void FakeReduceSpendingLimit(int amount);

    void UpdatePhases(IEnumerable<AbstractPhaseVO>? phases);

    void Invalidate();
}
