/*
 * Presents one success condition of a quest, read from its API record. Texts and type come
 * straight from the record, while both progress numbers are copied at construction, so
 * UpdateProgress can change them without touching the record.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Quests;

public sealed class QuestProgress(QuestSuccessConditionVO vo) : IQuestProgress
{
    private const string PAY_IN = "pay_in";

    public int Id => vo.id;

    public string? IconType => vo.iconType;

    public string? Description => vo.description;

    public string? Hint => vo.hint;

    public int CurrentProgress { get; private set; } = vo.currentProgress;

    public int MaxProgress { get; private set; } = vo.maxProgress;

    public bool HasPayCondition => vo.type == PAY_IN;

    public string? TypeData => vo.typeData;

    /// <summary>
    /// Stores both numbers as given, with no cap, so the current value may exceed the maximum.
    /// </summary>
    public void UpdateProgress(int current, int max)
    {
        CurrentProgress = current;
        MaxProgress = max;
    }

    public override string ToString() =>
        $"Id: {Id} Progress: {CurrentProgress}/{MaxProgress} TypeData: {TypeData} HasPayCondition: {HasPayCondition}";
}
