using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.WorldMap.Tournaments;

/// <param name="ChestUnlockPoints">From the chest before to this one.</param>
public sealed record TournamentCheckPointTooltipParameter(
    string Title, string PointsText, IReadOnlyList<IResourceInfo> RewardInfos, bool IsCheckpointActive, int ChestUnlockPoints,
    int CurrentProgress, int FellowshipXp);
