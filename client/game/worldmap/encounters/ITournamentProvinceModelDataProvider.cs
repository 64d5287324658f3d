using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.WorldMap.Encounters;

/// <summary>Of the tournament province looked at last.</summary>
public interface ITournamentProvinceModelDataProvider
{
    int PlayerSquadSize { get; }

    /// <summary>For completing its present level.</summary>
    IReadOnlyList<IReward> Rewards { get; }
}
