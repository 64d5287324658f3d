/*
 * Builds one slot view per squad and plays the battle's outcome on them in two rounds. SetUnitData
 * must run first, because PlayUnitSlotAnimations works on the slots it created. The routine in
 * Play starts the slots one after another and then polls them each frame until they are done.
 * Whether the routine ends by itself or SkipAnimation cuts it short, Finish sets IsAnimationDone
 * and calls the callback. Healing results that arrive later are passed on to the slot with the
 * matching unit id.
 */
namespace Tessary.Client.Game.Army.Battles;

/// <summary>Shows the squads of one side of a battle, and animates how they lose units and are healed.</summary>
public sealed class BattleResultSlotsPanel : SceneObjectWithSignalSubscriber
{
    private const float DELAY_BETWEEN_HEALTH_ANIMATION_STEPS = 1.1f;

    [Wired] private readonly Template slotTemplate = null!;
    [Wired] private readonly Node slotsContainer = null!;
    [Wired] private readonly float incrementingSlotAnimationDelay = 0.2f;

    private readonly List<BattleResultUnitSlotView> slots = [];
    private Routine? running;
    private Action? onFinished;

    public bool IsAnimationDone { get; private set; } = true;

    public bool AreUnitsSet() => slots.Count > 0;

    public void SetUnitData(IReadOnlyList<BattleResultSlotData> squads)
    {
        // The routine reads the slot list every frame, so it is stopped before the views are
        // destroyed.
        running?.Stop();
        slots.ForEach(slot => slot.Node.DestroyNow());
        slots.Clear();
        foreach (var squad in squads)
        {
            slots.Add(Container.Instantiate<BattleResultUnitSlotView>(slotTemplate, slotsContainer));
            slots[^1].SetupView(squad);
        }
    }

    /// <summary>Shows how many units each squad has lost, and how many were healed.</summary>
    public void PlayUnitSlotAnimations(Action finished)
    {
        // A run that is still going is brought to its end first, so its callback is called before
        // the new one replaces it.
        if (!IsAnimationDone)
            SkipAnimation();
        IsAnimationDone = false;
        onFinished = finished;
        running = StartRoutine(Play());
    }

    public void SkipAnimation()
    {
        if (IsAnimationDone)
            return;
        running?.Stop();
        slots.ForEach(slot => slot.SkipAnimation());
        Finish();
    }

    /// <summary>
    /// An id without a slot here is ignored, as in SetUnitRevived.
    /// </summary>
    public void SetUnitFullyHealed(int unitId) => Find(unitId)?.ReviveUnitsToFullHealth();

    public void SetUnitRevived(int unitId, int aliveUnits, int premiumCost) => Find(unitId)?.ReviveUnits(aliveUnits, premiumCost);

    private IEnumerator Play()
    {
        // The delay grows with the position: at 0.2 seconds per slot, the first starts at 0 and
        // the fourth at 0.6.
        foreach (var (index, slot) in slots.Index())
            slot.AnimateResultBeforeHeal(index * incrementingSlotAnimationDelay);
        // If no squad was healed automatically, no slot has started anything, and the pause
        // between the two rounds is skipped.
        if (slots.Exists(slot => !slot.IsAnimationDone))
        {
            while (slots.Exists(slot => !slot.IsAnimationDone))
                yield return null;
            yield return new WaitForSeconds(DELAY_BETWEEN_HEALTH_ANIMATION_STEPS);
        }

        foreach (var (index, slot) in slots.Index())
            slot.AnimateResult(index * incrementingSlotAnimationDelay);

        // Waits at least one frame, so that a side without losses does not finish before the other side has started.
        do
            yield return null;
        while (slots.Exists(slot => !slot.IsAnimationDone));
        Finish();
    }

    private void Finish()
    {
        // The flag is set before the callback, so a callback that starts the next animation does
        // not trigger a skip.
        IsAnimationDone = true;
        onFinished?.Invoke();
    }

    private BattleResultUnitSlotView? Find(int unitId) => slots.Find(slot => slot.UnitId == unitId);
}
