namespace Tessary.Client.Game.City.Views.Effects;

/// <summary>
/// Fades all renderers on this node and its children. No renderer becomes more opaque than it was before the first fade.
/// </summary>
public sealed class FadeObjectInOut : Component
{
    /// <summary>The time in seconds for fading from fully transparent to fully opaque, or back.</summary>
    public float FadeTime { get; set; } = 0.5f;

    public bool FadeInOnStart { get; set; }

    public bool FadeOutOnStart { get; set; }

    private Dictionary<WorldRenderer, Color> Colors => field ??=
        Node.GetAllInChildren<WorldRenderer>(includeInactive: true)
            .ToDictionary(renderer => renderer, renderer => renderer.Color);

    public Routine FadeIn(float? time = null) => Start(MaxAlpha(), 1, time ?? FadeTime);

    /// <summary>Fades the renderers out, and then disables them.</summary>
    public Routine FadeOut(float? time = null) => Start(MaxAlpha(), 0, time ?? FadeTime);

    public float MaxAlpha() => Colors.Keys.Select(renderer => renderer.Color.A).DefaultIfEmpty().Max();

    protected override void OnStart()
    {
        if (FadeOutOnStart)
            FadeOut();
        else if (FadeInOnStart)
            Start(0, 1, FadeTime);
    }

    private Routine Start(float from, float to, float time)
    {
        StopAllRoutines();
        return StartRoutine(Fade(from, to, time));
    }

    private IEnumerator Fade(float alpha, float end, float time)
    {
        while (true)
        {
            var step = time > 0 ? Time.Delta / time : 1;
            alpha = Math.Clamp(end, alpha - step, alpha + step);
            foreach (var (renderer, color) in Colors)
            {
                renderer.Color = color.WithAlpha(Math.Min(color.A, alpha));
                renderer.Enabled = alpha > 0 || end > 0;
            }

            if (alpha == end)
                yield break;
            yield return null;
        }
    }
}
