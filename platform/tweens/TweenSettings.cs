namespace Tessary.Platform.Tweens;

/// <summary>
/// Sets up a tween. Call these methods before the tween's first frame, and before adding the tween to a sequence.
/// </summary>
public static class TweenSettings
{
    extension<T>(T tween) where T : Tween
    {
        /// <summary>
        /// Sets the ease. The ease of a sequence applies to the sequence as a whole, not to each of its tweens.
        /// </summary>
        public T WithEase(Ease ease)
        {
            tween.Ease = ease;
            tween.Curve = null;
            return tween;
        }

        /// <summary>
        /// Uses a curve as the ease. The curve is stretched to the tween's duration. Its value 0 stands for the start value of
        /// the tween, and 1 for the end value.
        /// </summary>
        public T WithEase(Curve curve)
        {
            tween.Curve = curve;
            return tween;
        }

        /// <summary>Waits before the first round.</summary>
        public T WithDelay(float seconds)
        {
            tween.Delay = Math.Max(seconds, 0);
            return tween;
        }

        /// <summary>Sets the number of rounds. With <see cref="Tween.Forever"/>, the tween never ends.</summary>
        public T WithLoops(int rounds, LoopMode mode = LoopMode.Restart)
        {
            tween.Loops = rounds == 0 ? 1 : rounds;
            tween.LoopMode = mode;
            return tween;
        }

        /// <summary>
        /// Sets the target by which <see cref="Tween.KillAll"/> finds the tween. If the target is a node or component, its
        /// destruction ends the tween.
        /// </summary>
        public T For(object target)
        {
            tween.Target = target;
            return tween;
        }

        /// <summary>Pauses the tween until <see cref="Tween.Play"/> is called.</summary>
        public T Paused()
        {
            tween.Pause();
            return tween;
        }

        /// <summary>Sets a callback that runs when the delay is over, before the start value is read.</summary>
        public T OnStart(Action? callback)
        {
            tween.Started = callback;
            return tween;
        }

        /// <summary>Sets a callback that runs after each step.</summary>
        public T OnUpdate(Action? callback)
        {
            tween.Updated = callback;
            return tween;
        }

        /// <summary>Sets a callback that runs when the tween is complete.</summary>
        public T OnComplete(Action? callback)
        {
            tween.Completed = callback;
            return tween;
        }
    }
}
