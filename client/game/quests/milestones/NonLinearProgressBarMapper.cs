namespace Tessary.Client.Game.Quests.Milestones;

/// <summary>Converts a progress into a position on a bar, from 0 to 1. All steps are equally far apart on the bar.</summary>
public static class NonLinearProgressBarMapper
{
    public static float GetProgress(int currentProgress, IReadOnlyList<int>? steps)
    {
        if (steps is null or { Count: 0 })
            return 0;
        var reached = 0;
        while (reached < steps.Count && steps[reached] < currentProgress)
            reached++;
        if (reached == steps.Count)
            return 1;
        var start = reached == 0 ? 0 : steps[reached - 1];
        var length = steps[reached] - start;
        var segment = 1f / steps.Count;
        return (reached * segment) + (length <= 0 ? 0 : segment * Math.Max(currentProgress - start, 0) / length);
    }

    /// <summary>
    /// Like <see cref="GetProgress"/>, but leaves out a first step of zero, which would otherwise take up part of the bar.
    /// </summary>
    public static float GetProgressIgnoringZeroStep(int currentProgress, IReadOnlyList<int>? steps) =>
        GetProgress(currentProgress, steps is [0, ..] ? [.. steps.Skip(1)] : steps);
}
