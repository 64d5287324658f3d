namespace Tessary.Client.Game.Quests.Window;

/// <summary>Shows the time until a waiting quest is unlocked. The window closes when the time is over.</summary>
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
