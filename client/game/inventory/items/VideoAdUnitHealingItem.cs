namespace Tessary.Client.Game.Inventory.Items;

/// <summary>A healing that costs the player a video instead of an item.</summary>
public sealed class VideoAdUnitHealingItem : UnitHealingItem
{
    public VideoAdUnitHealingItem(IUnitHealingItemConfig config, bool hasCredits, RemainingTime remainingTimeCreditReset)
        : base(new() { amount = 1, subtype = config.Id, isNew = true }, config) =>
        (IsUsable, RemainingTimeCreditReset) = (hasCredits, remainingTimeCreditReset);

    /// <summary>Until the player has credits again.</summary>
    public RemainingTime RemainingTimeCreditReset { get; }
}
