namespace Tessary.Platform.Tests.Tweens;

public sealed class EasingTests
{
    [Theory]
    [InlineData(Ease.InSine, 0.5f, 0.2929f)]
    [InlineData(Ease.InOutSine, 0.25f, 0.1464f)]
    [InlineData(Ease.OutQuad, 0.5f, 0.75f)]
    [InlineData(Ease.InOutCubic, 0.75f, 0.9375f)]
    [InlineData(Ease.OutQuart, 0.5f, 0.9375f)]
    [InlineData(Ease.InQuint, 0.5f, 0.03125f)]
    [InlineData(Ease.OutExpo, 0.2f, 0.75f)]
    [InlineData(Ease.OutCirc, 0.5f, 0.866f)]
    [InlineData(Ease.InBack, 0.5f, -0.0877f)]
    [InlineData(Ease.OutBack, 0.5f, 1.0877f)]
    [InlineData(Ease.OutElastic, 0.1f, 1.25f)]
    [InlineData(Ease.OutBounce, 0.5f, 0.7656f)]
    public void Easings_have_their_usual_values(Ease ease, float time, float value) =>
        Assert.Equal(value, ease.Evaluate(time), 0.0002f);

    [Fact]
    public void No_easing_leaps() => Assert.All(Enum.GetValues<Ease>(), ease =>
    {
        for (var i = 0; i < 5000; i++)
            Assert.Equal(ease.Evaluate(i / 5000f), ease.Evaluate((i + 1) / 5000f), 0.03f);
    });

    [Theory]
    [InlineData("0 0, 2 4", 0.5f, 1)]
    [InlineData("0 0, 2 4", -1, 0)]
    [InlineData("0 0, 2 4", 3, 4)]
    [InlineData("0 5", 3, 5)]
    [InlineData("0 0 0, 1 1 0", 0.25f, 0.15625f)]
    [InlineData("0 0, 0.5 1, 1 0", 0.25f, 0.625f)]
    [InlineData("0 0 9 2, 2 0 -2 9", 1, 1)]
    public void Curves_follow_their_keys_and_slopes(string text, float time, float value) =>
        Assert.Equal(value, Curve.Parse(text).Evaluate(time), 0.0001f);

    [Theory]
    [InlineData("")]
    [InlineData("0 0, 1")]
    [InlineData("1 0, 0 1")]
    public void Malformed_curves_are_refused(string text) => Assert.Throws<FormatException>(() => Curve.Parse(text));
}
