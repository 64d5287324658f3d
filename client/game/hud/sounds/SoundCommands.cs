using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Hud.Sounds;

public sealed class PlayButtonSoundCommand : Command<ButtonClickType>;

public sealed class PlayRewardSoundCommand : Command;

public sealed class PlayCollectionSoundCommand : Command<ResourceType>;

/// <summary>
/// Starts the background music if the argument is true and the player's settings allow music. Otherwise, stops the music.
/// </summary>
public sealed class ToggleBackgroundMusicCommand : Command<bool>;

/// <summary>A jingle has started. The argument is the length of the jingle in seconds.</summary>
public sealed class JingleStartedSignal : Signal<JingleStartedSignal, float>;
