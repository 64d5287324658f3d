namespace Tessary.World.Features;

internal static class RewardSelectionKitService
{
    public static List<RewardVO> ChooseOne(Turn turn, RequestRewardSelectionKitServiceChooseOne request)
    {
        var tome = Inventory.Get(turn.City, request.inventoryItemId);
        var kit = RewardsFeature.Kits.Find(kit => kit.Id == tome.SubType);
        if (kit?.Choices.ElementAtOrDefault(request.rewardIndex) is not { } choice)
            throw new RefusalException("Not on offer", "The tome holds no such reward.");
        Inventory.Take(turn.City, tome.Id);
        return turn.Give(Payout.InChapter(choice, tome.Chapter));
    }
}
