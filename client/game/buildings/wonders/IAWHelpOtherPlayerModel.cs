using Tessary.Api.Records;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Wonders.Help;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Buildings.Wonders;

/// <summary>Another player who is being helped, and the wonders of that player.</summary>
public interface IAWHelpOtherPlayerModel
{
    /// <summary>Null before the first answer.</summary>
    IBasePlayer? Player { get; }

    /// <summary>Whether the server has answered since it was last asked.</summary>
    bool IsInitialized { get; set; }

    /// <summary>How many more knowledge points the helped player may be given today; null if unknown or unlimited.</summary>
    int? SpendingLimit { get; }

    IReadOnlyList<AWHelpCardViewData> GetAncientWonders();

    string GetCurrentPlayerName();

    IPhase? GetPhase(ICityEntityConfig config);

    void UpdateData(OtherPlayerAncientWondersVO data);

    /// <summary>The wonder's number in its owner's city; 0 if it is not there.</summary>
    int GetCityEntityId(ICityEntityConfig config);

    void FakeReduceSpendingLimit(int amount);

    void UpdatePhases(IEnumerable<AbstractPhaseVO>? phases);

    void Invalidate();
}
