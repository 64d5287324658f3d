namespace Tessary.Client.Engine.Ui.Effects;

/// <summary>Makes the active children of its node pop up one after the other when the node starts.</summary>
public sealed class PopIn : Component
{
    /// <summary>The seconds until the first child pops up.</summary>
    public float Delay { get; set; } = 0.25f;

    /// <summary>The seconds between one child and the next.</summary>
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
