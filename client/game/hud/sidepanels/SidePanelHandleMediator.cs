/*
 * Turns a click on a handle into a call of the action that its owner has set, and shows the
 * handle's state. OnWake connects the button to FireHandlePressed, which passes this handle to the
 * stored action. Independently of that, the highlight follows the quests.
 */
using Tessary.Client.Game.Quests;

namespace Tessary.Client.Game.Hud.SidePanels;

/// <summary>A handle that opens a side panel with a certain content, such as the chat.</summary>
public class SidePanelHandleMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Image? progressIconImage, finishedIconImage, changesIconImage;
    [Wired] private readonly Node? highlight;

    private Action<SidePanelHandleMediator>? handler;

    public enum HandleImageType
    {
        Progress,
        Finish,
        Changes,
    }

    [Wired]
    protected Image HandleImage { get; private set; } = null!;

    [Wired]
    protected Button HandleButton { get; private set; } = null!;

    public void Show() => Node.SetActive(true);

    public void Hide() => Node.SetActive(false);

    public void SetHandleSprite(Sprite? sprite) => HandleImage.Sprite = sprite;

    /// <summary>
    /// The three images are optional. If the template has none for the given type, the call does
    /// nothing.
    /// </summary>
    public void SetImageActiveState(HandleImageType imageType, bool active) => (imageType switch
    {
        HandleImageType.Progress => progressIconImage,
        HandleImageType.Finish => finishedIconImage,
        HandleImageType.Changes => changesIconImage,
        _ => null,
    })?.Node.SetActive(active);

    /// <summary>
    /// Replaces the earlier action instead of adding to it. The action is looked up at the click,
    /// so it can be set after OnWake; until then, clicks have no effect.
    /// </summary>
    public void SetHandleAction(Action<SidePanelHandleMediator> action) => handler = action;

    public void SetShineEffectActiveState(bool active) => highlight?.SetActive(active);

    public virtual void FireHandlePressed() => handler?.Invoke(this);

    protected override void OnWake() => HandleButton.Clicked += FireHandlePressed;

    [Inject]
    private void Initialize(QuestsUpdatedSignal questsUpdated, IQuestModelDataProvider quests)
    {
        Subscribe(questsUpdated, _ => ShowHighlight());
        ShowHighlight();

        // One highlighted quest is enough. Each quest update overwrites what other callers have
        // passed to SetShineEffectActiveState.
        void ShowHighlight() => SetShineEffectActiveState(quests.GetQuests().Exists(quest => quest.HasHighlight));
    }
}
