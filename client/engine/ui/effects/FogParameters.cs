namespace Tessary.Client.Engine.Ui.Effects;

/// <summary>Makes a repeating picture of fog drift sideways from a random starting point.</summary>
public sealed class FogParameters : Component
{
    [Wired] private readonly RawImage fog = null!;
    [Wired] private readonly float randomStartTimeMax;

    /// <summary>The speed in picture widths per second.</summary>
    [Wired] private readonly float speed;

    protected override void OnStart() => Drift(Stage.Get<RandomSource>().Range(0, randomStartTimeMax));

    protected override void OnUpdate() => Drift(Time.Delta);

    private void Drift(float seconds) =>
        fog.UvRect = new Rect(fog.UvRect.Min with { X = (fog.UvRect.X + seconds * speed) % 1 }, fog.UvRect.Size);
}
