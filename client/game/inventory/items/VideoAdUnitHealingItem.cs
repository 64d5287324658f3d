namespace Tessary.Client.Game.Inventory.Items;

/// <summary>An offer to heal a squad for watching a video ad. The player does not need an item for this.</summary>
public sealed class VideoAdUnitHealingItem : UnitHealingItem
{
    public VideoAdUnitHealingItem(IUnitHealingItemConfig config, bool hasCredits, RemainingTime remainingTimeCreditReset)
        : base(new() { amount = 1, subtype = config.Id, isNew = true }, config) =>
        (IsUsable, RemainingTimeCreditReset) = (hasCredits, remainingTimeCreditReset);

    /// <summary>The time until the player gets new credits for watching ads.</summary>
    public RemainingTime RemainingTimeCreditReset { get; }
}
