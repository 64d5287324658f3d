using Tessary.Client.Game.Events;
using Tessary.Client.Game.Quests.Milestones;

namespace Tessary.Client.Game.Quests.KeyDialogs;

public sealed class QuestMilestoneKeyDialogDataProvider(
    IQuestMilestoneDataProvider milestones, IKeyDialogModelGetter model, ICurrencyEventDataProvider currencyEvents)
    : IQuestMilestoneKeyDialogDataProvider
{
    public KeyDialogData? GetLastUnlockedKeyDialog() => GetAllUnlockedKeyDialogDatas()?.LastOrDefault();

    public List<KeyDialogData>? GetAllUnlockedKeyDialogDatas() =>
        GetKeyDialog()?.KeyDialogDatas.Where(data => data.Progress <= milestones.GetRawProgress()).ToList();

    public bool IsAtKeyDialogKey() =>
        GetLastUnlockedKeyDialog() is { } last && last.Progress == milestones.GetRawProgress();

    public KeyDialog? GetKeyDialog() => currencyEvents.GetActiveEvent() is { } running
        ? model.GetKeyDialog(CurrencyEventTypeHelper.ToString(running.CurrencyEventType), running.SubType)
        : null;
}
