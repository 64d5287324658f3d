namespace Tessary.Client.Core.Frame.Extensions;

public static class AnimationHelper
{
    /// <summary>Rocks a node from side to side, for example while the player drags it.</summary>
    public static class Wiggle
    {
        /// <summary>
        /// Stops all other tweens of the node. Then rocks the node until the caller kills the returned sequence. If the duration
        /// is 0, does nothing and returns null.
        /// </summary>
        public static Sequence? Start(Node target, float degrees, float totalDuration)
        {
            if (totalDuration <= 0)
                return null;
            target.KillTweens();
            var rocking = new Sequence()
                .Append(target.TweenRotation(-degrees, totalDuration / 2).WithEase(Ease.InOutSine))
                .Append(target.TweenRotation(degrees, totalDuration / 2).WithEase(Ease.InOutSine))
                .WithLoops(Tween.Forever)
                .For(target)
                .Paused();

            // This first movement is not part of `rocking`, so `Turn` has to check whether the caller has killed `rocking`.
            Tween.To(() => target.LocalRotation, Turn, degrees, totalDuration / 4).For(target).OnComplete(rocking.Play);
            return rocking;

            void Turn(float angle)
            {
                if (rocking.IsActive)
                    target.LocalRotation = angle;
            }
        }
    }
}
