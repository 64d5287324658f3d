using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.WorldMap.Encounters;

/// <summary>Details of the tournament province that the player opened last.</summary>
public interface ITournamentProvinceModelDataProvider
{
    int PlayerSquadSize { get; }

    /// <summary>What the player gets for completing the province's next level.</summary>
    IReadOnlyList<IReward> Rewards { get; }
}

public interface ITournamentProvinceModelSetters
{
    void SetData(IReadOnlyList<IReward> rewards, int playerSquadSize);
}

public sealed class TournamentProvinceModel
    : InvalidatableModel, ITournamentProvinceModelSetters, ITournamentProvinceModelDataProvider
{
    public int PlayerSquadSize { get; private set; }

    public IReadOnlyList<IReward> Rewards { get; private set; } = [];

    public void SetData(IReadOnlyList<IReward> rewards, int playerSquadSize)
    {
        Rewards = rewards;
        PlayerSquadSize = playerSquadSize;
    }

    public override void Invalidate() => Rewards = [];
}
