namespace Tessary.Client.Game.Hud.FlyingIcons;

/// <param name="BlimpTemplate">
/// The template of the flying icon, such as "Hud/FlyingIcons/FlyingIcon". Its root must have a <see cref="FlyingBlimpView"/>.
/// </param>
public abstract record BaseFlyingBlimpParameter(Template BlimpTemplate)
{
    public Sprite? IconSprite { get; init; }

    public string? BlimpText { get; init; }

    /// <summary>Where the icon flies to. If null, the icon flies to the target that the template names.</summary>
    public FlyingBlimpTargetEnum? Target { get; init; }
}

/// <param name="StartPosition">The place on the map where the icon starts.</param>
public sealed record FlyingBlimpParameter(Template BlimpTemplate, Vector2 StartPosition)
    : BaseFlyingBlimpParameter(BlimpTemplate);

/// <param name="Start">The node where the icon starts. The node must be on an overlay canvas.</param>
public sealed record UIFlyingBlimpParameter(Template BlimpTemplate, Node Start) : BaseFlyingBlimpParameter(BlimpTemplate);
