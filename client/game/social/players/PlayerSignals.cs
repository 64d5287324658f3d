using Tessary.Client.Game.Research;

namespace Tessary.Client.Game.Social.Players;

public sealed class PlayerModelUpdatedSignal : Signal<PlayerModelUpdatedSignal>;

public sealed class PlayerModelRaceUpdatedSignal : Signal<PlayerModelRaceUpdatedSignal>;

/// <summary>
/// The player has reached a new research chapter. The parameter is null if the static data does not describe the chapter.
/// </summary>
public sealed class PlayerReachedNewTechtreeChapterSignal
    : Signal<PlayerReachedNewTechtreeChapterSignal, ITechTreeTechnologySectionConfig?>;
