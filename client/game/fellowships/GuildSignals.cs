namespace Tessary.Client.Game.Fellowships;

/// <summary>The player's fellowship was set, left or changed.</summary>
public sealed class OwnGuildChangedSignal : Signal<OwnGuildChangedSignal>;
