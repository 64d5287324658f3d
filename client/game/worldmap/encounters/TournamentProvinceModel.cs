using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.WorldMap.Encounters;

public sealed class TournamentProvinceModel
    : InvalidatableModel, ITournamentProvinceModelSetters, ITournamentProvinceModelDataProvider
{
    public int PlayerSquadSize { get; private set; }

    public IReadOnlyList<IReward> Rewards { get; private set; } = [];

    public void SetData(IReadOnlyList<IReward> rewards, int playerSquadSize) =>
        (Rewards, PlayerSquadSize) = (rewards, playerSquadSize);

    public override void Invalidate() => Rewards = [];
}
