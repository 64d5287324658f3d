namespace Tessary.Client.Engine.Ui.Effects;

/// <summary>Lets the children that its node starts with pop up one after the other.</summary>
public sealed class PopIn : Component
{
    /// <summary>Seconds until the first comes.</summary>
    public float Delay { get; set; } = 0.25f;

    /// <summary>Seconds from one to the next.</summary>
    public float Step { get; set; } = 0.09f;

    public float Duration { get; set; } = 0.35f;

    protected override void OnStart()
    {
        var start = Delay;
        foreach (var child in Node.Children)
        {
            if (!child.ActiveSelf)
                continue;
            var scale = child.LocalScale;
            child.LocalScale = Vector2.Zero;
            child.TweenScale(scale, Duration).WithDelay(start).WithEase(Ease.OutBack);
            start += Step;
        }
    }
}
