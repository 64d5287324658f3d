namespace Tessary.Platform.Tweens;

/// <summary>Advances a stage's tweens, oldest first. A tween made by another tween's callback begins in the next frame.</summary>
internal sealed class TweenRunner
{
    private readonly List<Tween> tweens = [];
    private readonly FrameTime time = Stage.Current.Time;

    public TweenRunner() => Stage.Current.On(FramePhase.Tweens, Advance);

    public void Add(Tween tween) => tweens.Add(tween);

    public List<Tween> Of(object target) => tweens.FindAll(tween => IsOurs(tween) && target.Equals(tween.Target));

    private static bool IsOurs(Tween tween) => tween.Owner is null && tween.IsActive;

    private void Advance()
    {
        var count = tweens.Count;
        for (var i = 0; i < count; i++)
        {
            if (IsOurs(tweens[i]))
                tweens[i].Advance(time.Delta);
        }

        tweens.RemoveAll(static tween => !IsOurs(tween));
    }
}
