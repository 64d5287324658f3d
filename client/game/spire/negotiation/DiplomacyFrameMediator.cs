/*
 * Keeps one spirit's display in step with the negotiation. `Setup` stores which spirit to show and
 * draws it once; after that, the data-changed signal triggers the same redraw. Each redraw reads
 * the current negotiation, fills the history rows, and passes the win or lose mark, the speech
 * bubble and the nod or refusal on to the view. The portrait waits for a separate `ShowPortrait`
 * call, which needs the data stored by `Setup`.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Spire.Negotiation;

public readonly record struct DiplomacyFrameMediatorData(int FrameIndex, Sprite? PortraitSprite);

public sealed class DiplomacyHistoryEntryView : Component
{
    [Wired] private readonly Image resourceImage = null!, background = null!;

    public void SetSprites(Sprite? resourceIcon, Sprite? backgroundSprite)
    {
        resourceImage.Sprite = resourceIcon;
        background.Sprite = backgroundSprite;
    }
}

/// <summary>Shows one spirit, the goods that the player has offered it, and the spirit's answers.</summary>
public sealed class DiplomacyFrameMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly DiplomacyFrameView view = null!;
    [Wired] private readonly DiplomacyHistoryEntryView[] historyViews = [];

    /// <summary>Indexed by <see cref="DiplomacyHistoryResult"/>.</summary>
    [Wired] private readonly List<Sprite> resultBackgrounds = [];

    [Inject] private readonly IDiplomacyDataProvider diplomacy = null!;
    [Inject] private readonly IResourceSpriteResolver resourceSprites = null!;

    private DiplomacyFrameMediatorData data;
    /// <summary>
    /// History length at the last redraw, used to tell a new answer from one that was already
    /// there.
    /// </summary>
    private int answers;

    public void Setup(DiplomacyFrameMediatorData frameData)
    {
        data = frameData;
        // No count exceeds this value, so the first redraw after setup plays no animation for old
        // answers. It then stores the real count: with 1 stored, a history of 2 triggers the
        // animation.
        answers = int.MaxValue;
        UpdateResourceSlotView();
    }

    public void ShowPortrait() => view.SetPortrait(data.PortraitSprite);

    public void UpdateResourceSlotView()
    {
        if (diplomacy.CurrentSpireDiplomacyData is not { } negotiation || negotiation.GetFrame(data.FrameIndex) is not { } frame)
            return;
        foreach (var (index, historyView) in historyViews.Index())
        {
            // Rows follow the history, newest first: with 2 answers, rows 0 and 1 are shown and
            // the rest are hidden.
            historyView.Node.SetActive(index < frame.History.Count);
            if (index < frame.History.Count && frame.History[index] is { UsedResource: { } good } entry)
                historyView.SetSprites(resourceSprites.GetSpriteForResource(good), resultBackgrounds[(int)entry.Result]);
        }

        // The win test comes first, so a satisfied spirit keeps its checkmark even when the
        // negotiation as a whole is lost.
        view.SetSlotState(
            diplomacy.HasFrameBeenGuessedCorrectly(data.FrameIndex) ? DiplomacyFrameView.SlotState.Win
            : negotiation.State == DiplomacyState.Lost ? DiplomacyFrameView.SlotState.Lose
            : DiplomacyFrameView.SlotState.None);
        var latest = frame.GetRecentHistoryEntry();
        view.SetBubbleData(latest);
        if (latest is not null && frame.History.Count > answers)
            view.Answer(latest.Result);
        answers = frame.History.Count;
    }

    [Inject]
    private void Initialize(DiplomacyDataChangedSignal dataChanged) => Subscribe(dataChanged, UpdateResourceSlotView);
}
