namespace Tessary.Client.Game.Spire;

/// <summary>The client has stored new data from the server about the spire or its state.</summary>
public sealed class SpireDataUpdatedSignal : Signal<SpireDataUpdatedSignal>;

/// <summary>
/// The client must show the map of another spire level, for example because the player has reached the next level.
/// </summary>
public sealed class SpireMapUpdatedSignal : Signal<SpireMapUpdatedSignal>;

public sealed class SpireEventStartedSignal : Signal<SpireEventStartedSignal>;

public sealed class SpireEventFinishedSignal : Signal<SpireEventFinishedSignal>;

public sealed class SpireMysteryChestsChangedSignal : Signal<SpireMysteryChestsChangedSignal>;

public sealed class NewSpireMysteryChestSpawnedSignal : Signal<NewSpireMysteryChestSpawnedSignal>;

/// <summary>The player's figure has walked to the place of an encounter that the player has won.</summary>
public sealed class SpireCharacterFinishedMovingSignal : Signal<SpireCharacterFinishedMovingSignal>;

/// <summary>The encounter behind a gate has become available. The signal can fire repeatedly.</summary>
public sealed class SpireGateOpenedSignal : Signal<SpireGateOpenedSignal>;

public sealed class SpirePointsArchiveUpdatedSignal : Signal<SpirePointsArchiveUpdatedSignal>;

public sealed class SpireBattleResumedSignal : Signal<SpireBattleResumedSignal>;

public sealed class SpireRoundsUpdatedSignal : Signal<SpireRoundsUpdatedSignal>;
