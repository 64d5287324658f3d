namespace Tessary.Platform.Tests.Tweens;

/// <summary>A stage with a number to move and a list of what was called.</summary>
public abstract class TweenFixture : IDisposable
{
    protected HeadlessHost Host { get; } = new();

    protected List<string> Called { get; } = [];

    protected float Value { get; set; }

    public void Dispose() => Host.Dispose();

    protected ValueTween<float> To(float end, float duration = 1) =>
        Tween.To(() => Value, value => Value = value, end, duration).WithEase(Ease.Linear);

    protected Action Note(string text) => () => Called.Add(text);

    protected void AssertAfter(double seconds, float expected)
    {
        Host.RunFor(seconds);
        Assert.Equal(expected, Value, 0.001f);
    }
}
