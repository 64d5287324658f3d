namespace Tessary.Client.Game.Hud.FlyingIcons;

/// <param name="StartPosition">A place on the map.</param>
public sealed record FlyingBlimpParameter(Template BlimpTemplate, Vector2 StartPosition)
    : BaseFlyingBlimpParameter(BlimpTemplate);
