using Tessary.Api.Records;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Help;

/// <summary>What the player could do for another.</summary>
public interface IOtherPlayerNHModel
{
    /// <summary>Null before the first answer.</summary>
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

public sealed class OtherPlayerNHModel(OtherPlayerNHModelChangedSignal.Trigger changed) : IOtherPlayerNHModel
{
    public const int HELP_BUILDING_COUNT = 3;

    private NHBuildingModel[] buildings = [];
    private DateTime cooldownEnd;

    public IPlayer? Player { get; private set; }

    public bool IsInitialized { get; set; }

    public bool IsNHAvailable => buildings.Length > 0;

    public ResourceCollection Rewards { get; private set; } = new();

    public int FellowshipXPReward { get; private set; }

    public int NeighborlyHelpCooldownSeconds => int.CreateSaturating((cooldownEnd - GameClock.UtcNow).TotalSeconds);

    public void Setup(PlayerNeighbourlyHelpVO vo)
    {
        Player = new Player(vo.player, vo.player.guild_info is { } guild ? new GuildInfo(guild) : null);
        Rewards = ResourceCollectionBuilder.From(vo.rewards);
        FellowshipXPReward = vo.guildXPReward;
        buildings = [.. (vo.buildings ?? []).Take(HELP_BUILDING_COUNT).Select(building => new NHBuildingModel(building))];
        cooldownEnd = GameClock.UtcNow.AddSeconds(vo.player.next_interaction_in);
        IsInitialized = true;
        changed.Fire(this);
    }

    public NHBuildingModel? GetBuildingForIndex(int index) => buildings.ElementAtOrDefault(index);

    public NHBuildingModel? GetBuildingForEntityId(int entityId) =>
        Array.Find(buildings, building => building.EntityId == entityId);
}
