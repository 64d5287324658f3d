/*
 * Keeps the server's checkpoint records and turns them into the model's normal and bonus lists.
 * Conversion runs when new records arrive through SetCheckpointVos and again whenever the seasonal
 * events are updated, because its result depends on the current tournament. Records may therefore
 * arrive before the tournament does: they wait in checkpointVos, and the model gets empty lists
 * until then.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.WorldMap.Tournaments;

/// <summary>A chest that the fellowship wins when its members together have enough points.</summary>
public interface ITournamentCheckpoint
{
    /// <summary>The fellowship's total points that unlock the chest.</summary>
    int Points { get; }

    int GuildXp { get; }

    IReadOnlyList<IReward> Rewards { get; }
}

public sealed class TournamentCheckpoint(CheckpointVO vo, IRewardVOConverter rewards) : ITournamentCheckpoint
{
    public int Points { get; } = vo.points;

    public int GuildXp { get; } = vo.guildXP;

    public IReadOnlyList<IReward> Rewards { get; } = rewards.ConvertRewards(vo.rewards);
}

public interface ITournamentCheckpointsManipulator
{
    /// <summary>Stores the server's checkpoints. The game uses them only while a tournament is running.</summary>
    void SetCheckpointVos(List<CheckpointVO>? checkpoints);
}

public sealed class TournamentCheckpointsManipulator : SignalSubscriber, ITournamentCheckpointsManipulator
{
    private readonly IDefaultRewardVOConverter rewards;
    private readonly ITournamentDataProvider tournament;
    private readonly ITournamentCheckpointsModelSetter model;

    /// <summary>
    /// Never null, and kept after conversion so that an update of the events can convert the same
    /// records again.
    /// </summary>
    private List<CheckpointVO> checkpointVos = [];

    public TournamentCheckpointsManipulator(
        IDefaultRewardVOConverter rewards, ITournamentDataProvider tournament, ITournamentCheckpointsModelSetter model,
        SeasonalEventsUpdatedSignal eventsUpdated, LogoutSignal logout)
    {
        this.rewards = rewards;
        this.tournament = tournament;
        this.model = model;
        Subscribe(eventsUpdated, UpdateCheckpoints);
        // Only the stored records are dropped here, so that a later event update cannot bring them
        // back; the model's lists are not touched.
        Subscribe(logout, () => checkpointVos = []);
    }

    public void SetCheckpointVos(List<CheckpointVO>? checkpoints)
    {
        checkpointVos = checkpoints ?? [];
        UpdateCheckpoints();
    }

    /// <summary>
    /// Always sets both lists, since the model cannot merge them while either is null.
    /// </summary>
    private void UpdateCheckpoints()
    {
        model.SetCheckpoints(Convert(isBonus: false));
        model.SetBonusCheckpoints(Convert(isBonus: true));
    }

    private SortedList<int, ITournamentCheckpoint> Convert(bool isBonus)
    {
        var converted = new SortedList<int, ITournamentCheckpoint>();
        // Without a resource type the list is empty, not null, so the model still counts as set.
        if (tournament.GoodType() is null)
            return converted;
        // Assigning by key lets a later record replace an earlier one of the same kind with equal
        // points, where Add would throw. The list sorts itself, so the records may come in any
        // order.
        foreach (var vo in checkpointVos.Where(each => each.bonus == isBonus))
            converted[vo.points] = new TournamentCheckpoint(vo, rewards);
        return converted;
    }
}
