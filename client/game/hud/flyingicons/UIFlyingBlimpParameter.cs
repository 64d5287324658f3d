namespace Tessary.Client.Game.Hud.FlyingIcons;

/// <param name="Start">An element of an overlay canvas.</param>
public sealed record UIFlyingBlimpParameter(Template BlimpTemplate, Node Start) : BaseFlyingBlimpParameter(BlimpTemplate);
