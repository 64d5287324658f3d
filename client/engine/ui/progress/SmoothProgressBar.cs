namespace Tessary.Client.Engine.Ui.Progress;

/// <summary>
/// Moves a progress bar smoothly, although the real progress comes in jumps. Between two jumps, the bar moves on slowly.
/// </summary>
public sealed class SmoothProgressBar : Component
{
    private const float DEFAULT_RUNNING_SECONDS = 10, DEFAULT_CACLULATED_IMPACT = 0.7f, OLD_AVERAGE_VELOCITY_IMPACT = 0.5f;

    [Wired] private readonly ProgressBar progressBar = null!;

    [Wired]
    private readonly float expectedRunningSeconds = DEFAULT_RUNNING_SECONDS, actualProgressImpcact = DEFAULT_CACLULATED_IMPACT;

    private float totalTimeRun, currentVelocity;
    private bool isFinished;

    /// <summary>The real progress. When it reaches the maximum, the bar jumps to its end.</summary>
    public float RealValue
    {
        get;
        set
        {
            field = value;
            if (value >= progressBar.MaxValue)
                progressBar.Value = progressBar.MaxValue;
        }
    }

    private float ProgressBarDistance => progressBar.MaxValue - progressBar.MinValue;

    private float ExpectedVelocity => ProgressBarDistance / expectedRunningSeconds;

    public static float CounterPercentage(float percentage) => 1 - percentage;

    public void AddValue(float value) => RealValue += value;

    /// <summary>Resets <see cref="RealValue"/>, but leaves the visible bar where it is.</summary>
    public void Reset()
    {
        totalTimeRun = 0;
        RealValue = progressBar.MinValue;
        currentVelocity = ExpectedVelocity;
        isFinished = false;
    }

    // Keeps the progress that was reported before the first frame.
    protected override void OnStart()
    {
        RealValue = Math.Max(RealValue, progressBar.MinValue);
        currentVelocity = ExpectedVelocity;
    }

    protected override void OnUpdate()
    {
        if (isFinished)
            return;
        if (RealValue < progressBar.MaxValue && ProgressBarDistance > 0)
        {
            totalTimeRun += Time.Delta;
            UpdateVelocity();
            progressBar.Value += Math.Max(0, Time.Delta * currentVelocity);
        }

        isFinished = progressBar.Value >= progressBar.MaxValue;
    }

    private void UpdateVelocity()
    {
        var progress = RealValue - progressBar.MinValue;
        var actual = totalTimeRun > 0 ? progress / totalTimeRun : ExpectedVelocity;
        var catchUp = (progressBar.MaxValue - progressBar.Value) * actual / (progressBar.MaxValue - RealValue);
        var estimate = actual * actualProgressImpcact + ExpectedVelocity * CounterPercentage(actualProgressImpcact);
        var blended = float.Lerp(estimate, catchUp, progressBar.NormalizedValue);
        var wanted = float.Lerp(blended, catchUp, OLD_AVERAGE_VELOCITY_IMPACT);
        currentVelocity = float.Lerp(currentVelocity, wanted, Math.Clamp(2 * Time.Delta, 0, 1));
    }
}
