namespace Tessary.Client.Game.Hud.FlyingIcons;

/// <param name="BlimpTemplate">With a <see cref="FlyingBlimpView"/> at its root, like "Hud/FlyingIcons/FlyingIcon".</param>
public abstract record BaseFlyingBlimpParameter(Template BlimpTemplate)
{
    public Sprite? IconSprite { get; init; }

    public string? BlimpText { get; init; }

    /// <summary>Unless given, the template's own.</summary>
    public FlyingBlimpTargetEnum? Target { get; init; }
}
