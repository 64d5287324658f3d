/*
 * Shows or hides one broken shard, with an optional pop-in when it appears.
 */
namespace Tessary.Client.Game.Buildings.Wonders.Runes;

public sealed class BrokenShardView : Component
{
    [Wired] private readonly Image image = null!;

    public void SetShown(bool isShown, bool animated)
    {
        // An unchanged state returns early, so shards already visible do not replay the animation.
        if (image.Enabled == isShown)
            return;
        image.Enabled = isShown;
        if (!animated || !isShown)
            return;
        Node.LocalScale = Vector2.Zero;
        Node.TweenScale(Vector2.One, 0.3f).WithEase(Ease.OutBack).For(Node);
    }
}
