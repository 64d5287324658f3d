namespace Tessary.Client.Game.Hud.Sounds;

public sealed class PlayButtonSoundCommand : Command<ButtonClickType>;
