/*
 * Stores the tournament ranking, with updated.Fire as the base model's callback.
 */
namespace Tessary.Client.Game.Social.Rankings;

public sealed class TournamentRankingModel(TournamentRankingUpdatedSignal.Trigger updated) : RankingModel<TournamentRanking>(updated.Fire);
