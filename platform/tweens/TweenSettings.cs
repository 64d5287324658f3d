namespace Tessary.Platform.Tweens;

/// <summary>Sets a tween up, before its first frame and before it joins a sequence.</summary>
public static class TweenSettings
{
    extension<T>(T tween) where T : Tween
    {
        /// <summary>On a sequence, eases its whole time line.</summary>
        public T WithEase(Ease ease)
        {
            tween.Ease = ease;
            tween.Curve = null;
            return tween;
        }

        /// <summary>Eases along a curve, stretched to the duration: its value 0 is the start value, 1 the end value.</summary>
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

        /// <summary>Plays that many rounds, or <see cref="Tween.Forever"/>.</summary>
        public T WithLoops(int rounds, LoopMode mode = LoopMode.Restart)
        {
            tween.Loops = rounds == 0 ? 1 : rounds;
            tween.LoopMode = mode;
            return tween;
        }

        /// <summary>
        /// Sets the target by which <see cref="Tween.KillAll"/> finds the tween. If that is a node or component, the tween ends
        /// with it.
        /// </summary>
        public T For(object target)
        {
            tween.Target = target;
            return tween;
        }

        /// <summary>Holds it until <see cref="Tween.Play"/>.</summary>
        public T Paused()
        {
            tween.Pause();
            return tween;
        }

        /// <summary>Sets what is called when the delay is over, before the start value is read.</summary>
        public T OnStart(Action? callback)
        {
            tween.Started = callback;
            return tween;
        }

        /// <summary>Sets what is called after every step.</summary>
        public T OnUpdate(Action? callback)
        {
            tween.Updated = callback;
            return tween;
        }

        /// <summary>Sets what is called once the end values are set.</summary>
        public T OnComplete(Action? callback)
        {
            tween.Completed = callback;
            return tween;
        }
    }
}
