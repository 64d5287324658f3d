namespace Tessary.Client.Game.Social.Rankings;

public sealed class PlayerRankingsUpdatedSignal : Signal<PlayerRankingsUpdatedSignal>;

public sealed class GuildRankingUpdatedSignal : Signal<GuildRankingUpdatedSignal>;

/// <summary>The fellowships in an adventure.</summary>
public sealed class FellowshipRankingUpdatedSignal : Signal<FellowshipRankingUpdatedSignal>;

/// <summary>The fellowships in the spire.</summary>
public sealed class SpireRankingListUpdatedSignal : Signal<SpireRankingListUpdatedSignal>;

/// <summary>The members of the player's fellowship in the spire.</summary>
public sealed class SpireRankingUpdatedSignal : Signal<SpireRankingUpdatedSignal>;

public sealed class TournamentRankingUpdatedSignal : Signal<TournamentRankingUpdatedSignal>;

/// <summary>The player's own rank in that ranking is known, or that there is none.</summary>
public sealed class CurrentRankingUpdatedSignal : Signal<CurrentRankingUpdatedSignal, RankingType>;

public sealed class SearchResultUpdatedSignal : Signal<SearchResultUpdatedSignal, RankingType>;
