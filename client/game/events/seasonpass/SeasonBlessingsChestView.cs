/*
 * Shows one blessing chest and passes a click on to the callback from its owner. `Setup` looks up
 * the chest, hides the view if there is none, and works out from the chest conditions and the
 * player's pass whether it is locked. That decides the visual, the tooltip and the button. A click
 * disables the button, and the signal that a chest was not opened enables it again unless the
 * chest is locked.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Events.Chests;

namespace Tessary.Client.Game.Events.SeasonPass;

/// <summary>A chest that the player opens with a blessing. Some chests also require the season pass.</summary>
public sealed class SeasonBlessingsChestView : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Node passLockedChestVisual = null!, passUnlockedChestVisual = null!, noConditionChestVisual = null!;
    [Wired] private readonly ButtonComponent button = null!;
    [Wired] private readonly EventChestTooltip chestTooltip = null!;
    [Wired] private readonly SeasonPassLockedChestTooltip lockedChestTooltip = null!;

    [Inject] private readonly ISeasonPassDataProvider seasonPass = null!;
    [Inject] private readonly IChestsDataProvider chests = null!;
    [Inject] private readonly IChestConditionsModelDataProvider conditions = null!;

    /// <param name="entry">The chest to show. Null if the server has sent too few chests.</param>
    public void Setup(ChestRotationEntry? entry, int index, Action<ChestConfig> onClick)
    {
        if (entry is null)
        {
            ErrorTracking.RecordException(
                "SeasonBlessingsNoChestRotation", $"There is no chest rotation for the blessing chest at index {index}!");
        }

        var chest = entry is null ? null : chests.GetChest(entry.ChestId);
        // Also hides the view if the entry exists but its chest is unknown. Setting it on each
        // call lets a hidden view return once a chest is found.
        Node.SetActive(chest is not null);
        if (chest is null)
            return;
        var hasPass = seasonPass.HasSeasonPass();
        var needsPass = conditions.GetChestConditionsForType(ChestConditionType.SEASON_PASS)
            .Any(condition => condition.ChestId == chest.Id);
        var isLocked = needsPass && !hasPass;
        button.OverwriteOnClickListener(() =>
        {
            // Disabled before the callback, so that a quick second click can't ask to open the
            // chest twice.
            button.SetButtonActive(false);
            onClick(chest);
        });
        button.SetButtonActive(!isLocked);
        // Exactly one of the three visuals is on: no condition, condition met by the pass, or
        // condition not met.
        noConditionChestVisual.SetActive(!needsPass);
        passUnlockedChestVisual.SetActive(needsPass && hasPass);
        passLockedChestVisual.SetActive(isLocked);
        chestTooltip.SetParam(chest.Id);
        lockedChestTooltip.SetParam(chest.Id);
        chestTooltip.Enabled = !isLocked;
        lockedChestTooltip.Enabled = isLocked;
    }

    [Inject]
    private void Listen(ChestNotOpenedSignal notOpened) =>
        Subscribe(notOpened, _ => button.SetButtonActive(!passLockedChestVisual.ActiveSelf));
}
