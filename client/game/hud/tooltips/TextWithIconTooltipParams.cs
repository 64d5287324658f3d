/*
 * Carries a message and an icon, which may be null.
 */
namespace Tessary.Client.Game.Hud.Tooltips;

public readonly record struct TextWithIconTooltipParams(string Message, Sprite? Icon);
