namespace Tessary.Client.Game.Hud.FlyingIcons;

/// <param name="BlimpTemplate">With a <see cref="FlyingBlimpView"/> at its root, like "Hud/FlyingIcons/FlyingIcon".</param>
public abstract record BaseFlyingBlimpParameter(Template BlimpTemplate)
{
    public Sprite? IconSprite { get; init; }

    public string? BlimpText { get; init; }

    /// <summary>Unless given, the template's own.</summary>
    public FlyingBlimpTargetEnum? Target { get; init; }
}

/// <param name="StartPosition">A place on the map.</param>
public sealed record FlyingBlimpParameter(Template BlimpTemplate, Vector2 StartPosition)
    : BaseFlyingBlimpParameter(BlimpTemplate);

/// <param name="Start">An element of an overlay canvas.</param>
public sealed record UIFlyingBlimpParameter(Template BlimpTemplate, Node Start) : BaseFlyingBlimpParameter(BlimpTemplate);
