using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Help;

/// <summary>What the player could do for another.</summary>
public interface IOtherPlayerNHModel
{
    /// <summary>None before the first answer.</summary>
    IPlayer? Player { get; }

    /// <summary>The server has answered since it was asked last.</summary>
    bool IsInitialized { get; set; }

    bool IsNHAvailable { get; }

    /// <summary>What the player gets for it.</summary>
    ResourceCollection Rewards { get; }

    int FellowshipXPReward { get; }

    /// <summary>Negative once it has passed.</summary>
    int NeighborlyHelpCooldownSeconds { get; }

    void Setup(PlayerNeighbourlyHelpVO vo);

    NHBuildingModel? GetBuildingForIndex(int index);

    NHBuildingModel? GetBuildingForEntityId(int entityId);
}
