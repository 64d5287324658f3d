using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.WorldMap.Tournaments;

public sealed class TournamentCheckpointsManipulator : SignalSubscriber, ITournamentCheckpointsManipulator
{
    private readonly IDefaultRewardVOConverter rewards;
    private readonly ITournamentDataProvider tournament;
    private readonly ITournamentCheckpointsModelSetter model;

    private List<CheckpointVO> checkpointVos = [];

    public TournamentCheckpointsManipulator(
        IDefaultRewardVOConverter rewards, ITournamentDataProvider tournament, ITournamentCheckpointsModelSetter model,
        SeasonalEventsUpdatedSignal eventsUpdated, LogoutSignal logout)
    {
        (this.rewards, this.tournament, this.model) = (rewards, tournament, model);
        Subscribe(eventsUpdated, UpdateCheckpoints);
        Subscribe(logout, () => checkpointVos = []);
    }

    public void SetCheckpointVos(List<CheckpointVO>? checkpoints)
    {
        checkpointVos = checkpoints ?? [];
        UpdateCheckpoints();
    }

    private void UpdateCheckpoints()
    {
        model.SetCheckpoints(Convert(isBonus: false));
        model.SetBonusCheckpoints(Convert(isBonus: true));
    }

    private SortedList<int, ITournamentCheckpoint> Convert(bool isBonus)
    {
        var converted = new SortedList<int, ITournamentCheckpoint>();
        if (tournament.GoodType() is null)
            return converted;
        foreach (var vo in checkpointVos.Where(each => each.bonus == isBonus))
            converted[vo.points] = new TournamentCheckpoint(vo, rewards);
        return converted;
    }
}
