using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Engine.Ui.Texts;

/// <summary>Shows a running countdown.</summary>
public sealed class CountDownText : Component
{
    private const int SecondsPerDay = 86_400;

    [Wired] private readonly Text timerText = null!;

    private readonly CountDownTimer countDownTimer = new();
    private FontColors? fontColors;
    private bool doesTextColorChange;
    private double remainingTime;

    /// <param name="remainingTime">In seconds.</param>
    /// <param name="doesTextColorChange">Whether to colour the text: red during the last day, and white before.</param>
    /// <param name="countdownTimerFinished">Called at the end, unless the countdown was replaced or destroyed.</param>
    public void StartTimer(int remainingTime, bool doesTextColorChange = false, Action? countdownTimerFinished = null)
    {
        this.doesTextColorChange = doesTextColorChange;
        ShowTime(Math.Max(remainingTime, 0));
        countDownTimer.Start(remainingTime, ShowTime, countdownTimerFinished);
    }

    /// <summary>Whether the latest countdown was longer than 0 seconds. This stays true after the countdown has ended.</summary>
    public bool IsCounting() => remainingTime > 0;

    protected override void OnDestroy() => countDownTimer.Stop();

    [Inject]
    private void Initialize(ISettings settings) => fontColors = settings.GetFontColors();

    private void ShowTime(double seconds)
    {
        remainingTime = seconds;
        if (doesTextColorChange && fontColors is not null)
            timerText.Color = seconds >= SecondsPerDay ? fontColors.White : fontColors.BrightNegative;
        timerText.Text = TimeFormatting.GetRunningTimeDisplay(seconds);
    }
}
