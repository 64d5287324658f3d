/*
 * Carries a title and a body as finished texts.
 */
namespace Tessary.Client.Game.Hud.Tooltips;

public readonly record struct TextWithTitleTooltipParams(string Title, string Body);
