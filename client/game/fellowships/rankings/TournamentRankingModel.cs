namespace Tessary.Client.Game.Fellowships.Rankings;

public sealed class TournamentRankingModel(TournamentRankingUpdatedSignal.Trigger updated) : RankingModel<TournamentRanking>(updated.Fire);
