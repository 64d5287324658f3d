/*
 * Pairs a portrait's config with its sprite, which may be null.
 */
namespace Tessary.Client.Game.Social.Portraits;

public sealed record PortraitTooltipParam(IPortraitConfig PortraitConfig, Sprite? PortraitSprite);
