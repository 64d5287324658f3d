using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Help;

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

    public NHBuildingModel? GetBuildingForEntityId(int entityId) => Array.Find(buildings, building => building.EntityId == entityId);
}
