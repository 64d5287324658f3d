using Tessary.Client.Game.Research;

namespace Tessary.Client.Game.Social.Players;

public sealed class PlayerModelUpdatedSignal : Signal<PlayerModelUpdatedSignal>;

public sealed class PlayerModelRaceUpdatedSignal : Signal<PlayerModelRaceUpdatedSignal>;

/// <summary>The new chapter; null if the static data does not describe it.</summary>
public sealed class PlayerReachedNewTechtreeChapterSignal
    : Signal<PlayerReachedNewTechtreeChapterSignal, ITechTreeTechnologySectionConfig?>;
