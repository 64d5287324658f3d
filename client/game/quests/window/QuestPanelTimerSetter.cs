namespace Tessary.Client.Game.Quests.Window;

/// <summary>Counts down to a waiting quest, and closes its window then.</summary>
public sealed class QuestPanelTimerSetter : AbstractQuestPopupContentModule
{
    [Wired] private readonly Text timerText = null!;

    private readonly CountDownTimer countDownTimer = new();

    public override void UpdateView(IQuest quest) => countDownTimer.Start(
        quest.WaitingTimeOver, seconds => timerText.Text = TimeFormatting.GetRunningTimeDisplay((int)seconds),
        ContainerMediator.Close);

    protected override void OnDestroy()
    {
        countDownTimer.Stop();
        base.OnDestroy();
    }
}
