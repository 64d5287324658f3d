/*
 * Carries the texts and the sprite, where a null sprite hides the image.
 */
namespace Tessary.Client.Engine.Ui.Tooltips.Info;

public readonly record struct DescriptionImageTooltipParameter(string Headline, string Description, Sprite? DescriptionSprite);
