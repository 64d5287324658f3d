using Tessary.Api.Records;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Help;

/// <summary>Data for helping another player: which of that player's buildings can get help, and what the reward is.</summary>
public interface IOtherPlayerNHModel
{
    /// <summary>The owner of the buildings, or null until the server has sent the data.</summary>
    IPlayer? Player { get; }

    /// <summary>Whether the server has answered the latest request for the data.</summary>
    bool IsInitialized { get; set; }

    bool IsNHAvailable { get; }

    /// <summary>The resources that the player gets for helping.</summary>
    ResourceCollection Rewards { get; }

    int FellowshipXPReward { get; }

    /// <summary>The seconds until the player can help again. Negative once the time has passed.</summary>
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

    public NHBuildingModel? GetBuildingForIndex(int index)
    {
        if (index is < 0 or >= HELP_BUILDING_COUNT)
            Log.Error($"Help buildings only range from 0 to {HELP_BUILDING_COUNT}");
        return buildings.ElementAtOrDefault(Math.Clamp(index, 0, HELP_BUILDING_COUNT - 1));
    }

    public NHBuildingModel? GetBuildingForEntityId(int entityId) =>
        Array.Find(buildings, building => building.EntityId == entityId);
}
