namespace Tessary.Client.Game.Social.Rankings;

public sealed class PlayerRankingsUpdatedSignal : Signal<PlayerRankingsUpdatedSignal>;

public sealed class GuildRankingUpdatedSignal : Signal<GuildRankingUpdatedSignal>;

/// <summary>The ranking of fellowships in an adventure has changed.</summary>
public sealed class FellowshipRankingUpdatedSignal : Signal<FellowshipRankingUpdatedSignal>;

/// <summary>The ranking of fellowships in the spire has changed.</summary>
public sealed class SpireRankingListUpdatedSignal : Signal<SpireRankingListUpdatedSignal>;

/// <summary>
/// The members of the player's fellowship are ranked by their progress in the spire event. This ranking has changed.
/// </summary>
public sealed class SpireRankingUpdatedSignal : Signal<SpireRankingUpdatedSignal>;

public sealed class TournamentRankingUpdatedSignal : Signal<TournamentRankingUpdatedSignal>;

/// <summary>The server has sent the player's own rank in the given ranking, or has answered that the player has none.</summary>
public sealed class CurrentRankingUpdatedSignal : Signal<CurrentRankingUpdatedSignal, RankingType>;

public sealed class SearchResultUpdatedSignal : Signal<SearchResultUpdatedSignal, RankingType>;
