namespace Tessary.Client.Engine.Ui.Texts;

/// <summary>A label that counts up or down to its number.</summary>
public sealed class AnimatedNumber : Text
{
    private const float ANIMATION_TIME = 0.6f;

    [Wired] private readonly bool showRawValue;
    [Wired] private int targetValue;

    private Routine? incrementAnimationRoutine;

    private bool IsCounting => incrementAnimationRoutine is { IsDone: false };

    /// <summary>
    /// Counts to the new number. If the label is already counting, only the target changes. A hidden label shows the number
    /// immediately.
    /// </summary>
    public void Set(int value)
    {
        if (IsDestroyed)
            return;
        var start = targetValue;
        targetValue = value;
        if (!IsActiveAndEnabled)
            SetImmediately(value);
        else if (!IsCounting)
            incrementAnimationRoutine = StartRoutine(Count(start));
    }

    public void SetImmediately(int value)
    {
        incrementAnimationRoutine?.Stop();
        Show(targetValue = value);
    }

    protected override void OnStart()
    {
        if (!IsCounting)
            Show(targetValue);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        SetImmediately(targetValue);
    }

    private IEnumerator Count(int start)
    {
        for (var time = 0f; time < ANIMATION_TIME; time += Time.Delta)
        {
            Show((int)(((double)targetValue - start) * time / ANIMATION_TIME + start));
            yield return null;
        }

        Show(targetValue);
    }

    private void Show(int value) => Text = showRawValue ? value.ToString() : value.AsFormattedAmount();
}
