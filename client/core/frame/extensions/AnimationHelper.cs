namespace Tessary.Client.Core.Frame.Extensions;

public static class AnimationHelper
{
    /// <summary>Rocks a node from side to side, as an item that is being dragged.</summary>
    public static class Wiggle
    {
        /// <summary>Ends the node's other tweens. The caller kills the result; without a duration nothing happens.</summary>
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

            // The first turn must not tilt a node whose wiggle was killed before it began.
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
