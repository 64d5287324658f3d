namespace Tessary.Platform.Animation;

/// <summary>Shows sprites one after another in the <see cref="SpriteRenderer"/> or <see cref="Image"/> of its node.</summary>
public sealed class Flipbook : Component
{
    /// <summary>
    /// The sprites to show. Setting new ones does not restart the animation, so a walking figure can turn in the middle of a
    /// step.
    /// </summary>
    public IReadOnlyList<Sprite> Frames { get; set; } = [];

    /// <summary>At 0, the current frame stays.</summary>
    public float FramesPerSecond { get; set; } = 12;

    /// <summary>Whether the frames start again after the last one. If false, the last frame stays.</summary>
    public bool Loop { get; set; } = true;

    /// <summary>How many frames have been played. Returns to 0 whenever this component is disabled.</summary>
    public double Position { get; set; }

    protected override void OnEnable() => Show();

    protected override void OnDisable() => Position = 0;

    protected override void OnLateUpdate()
    {
        Position += Time.Delta * FramesPerSecond;
        Show();
    }

    private void Show()
    {
        if (Frames.Count == 0)
            return;
        var played = (long)Math.Max(Position, 0);
        var frame = Frames[(int)(Loop ? played % Frames.Count : Math.Min(played, Frames.Count - 1))];
        if (Node.Get<SpriteRenderer>() is { } renderer)
            renderer.Sprite = frame;
        else if (Node.Get<Image>() is { } image && image.Sprite != frame)
            image.Sprite = frame;
    }
}
