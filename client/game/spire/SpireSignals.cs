namespace Tessary.Client.Game.Spire;

/// <summary>What the server says about the spire, or whether it is open, was written.</summary>
public sealed class SpireDataUpdatedSignal : Signal<SpireDataUpdatedSignal>;

/// <summary>The player is on another level.</summary>
public sealed class SpireMapUpdatedSignal : Signal<SpireMapUpdatedSignal>;

public sealed class SpireEventStartedSignal : Signal<SpireEventStartedSignal>;

public sealed class SpireEventFinishedSignal : Signal<SpireEventFinishedSignal>;

public sealed class SpireMysteryChestsChangedSignal : Signal<SpireMysteryChestsChangedSignal>;

public sealed class NewSpireMysteryChestSpawnedSignal : Signal<NewSpireMysteryChestSpawnedSignal>;

/// <summary>The player's figure has walked onto a point that was won.</summary>
public sealed class SpireCharacterFinishedMovingSignal : Signal<SpireCharacterFinishedMovingSignal>;

/// <summary>A gate was passed, or a level begins.</summary>
public sealed class SpireGateOpenedSignal : Signal<SpireGateOpenedSignal>;

public sealed class SpirePointsArchiveUpdatedSignal : Signal<SpirePointsArchiveUpdatedSignal>;

public sealed class SpireBattleResumedSignal : Signal<SpireBattleResumedSignal>;

public sealed class SpireRoundsUpdatedSignal : Signal<SpireRoundsUpdatedSignal>;
