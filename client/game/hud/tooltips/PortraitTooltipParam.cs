/*
 * Carries a portrait's config and its sprite, which may be null.
 */
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Hud.Tooltips;

public sealed record PortraitTooltipParam(IPortraitConfig PortraitConfig, Sprite? PortraitSprite);
