namespace Tessary.Platform.Tweens;

/// <summary>A tween that changes one value. See <see cref="Tween.To(Func{float}, Action{float}, float, float)"/>.</summary>
public sealed class ValueTween<T> : Tween where T : struct
{
    private readonly Func<T> get;
    private readonly Action<T> set;
    private readonly Func<T, T, float, T> blend;
    private readonly Func<T, T, T> add;
    private T? givenStart;
    private T start, end;
    private bool relative;

    internal ValueTween(Func<T> get, Action<T> set, T end, float duration, Func<T, T, float, T> blend, Func<T, T, T> add)
        : base(duration, Ease.OutQuad) => (this.get, this.set, this.end, this.blend, this.add) = (get, set, end, blend, add);

    /// <summary>Makes the end value relative to the start value.</summary>
    public ValueTween<T> Relative()
    {
        relative = true;
        return this;
    }

    /// <summary>Sets the start value. The value is applied immediately, so that it is also visible during the delay.</summary>
    public ValueTween<T> From(T value)
    {
        givenStart = value;
        set(value);
        return this;
    }

    private protected override void Begin()
    {
        start = givenStart ?? get();
        if (relative)
            end = add(start, end);
    }

    private protected override void Show(float fraction, bool callbacks) => set(blend(start, end, Eased(fraction)));
}
