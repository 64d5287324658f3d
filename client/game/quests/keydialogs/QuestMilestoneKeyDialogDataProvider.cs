using Tessary.Client.Game.Events;
using Tessary.Client.Game.Quests.Milestones;

namespace Tessary.Client.Game.Quests.KeyDialogs;

/// <summary>How far the story of the running event has been told.</summary>
public interface IQuestMilestoneKeyDialogDataProvider
{
    KeyDialogData? GetLastUnlockedKeyDialog();

    /// <summary>Null without a story.</summary>
    List<KeyDialogData>? GetAllUnlockedKeyDialogDatas();

    /// <summary>The quest that was finished last unlocked a page.</summary>
    bool IsAtKeyDialogKey();

    KeyDialog? GetKeyDialog();
}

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
