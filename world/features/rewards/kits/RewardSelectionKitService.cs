namespace Tessary.World.Features;

internal static class RewardSelectionKitService
{
    public static List<RewardVO> ChooseOne(Turn turn, RequestRewardSelectionKitServiceChooseOne request)
    {
        var kit = RewardsFeature.Kits.Find(kit => kit.Id == Satchel.Get(turn.City, request.inventoryItemId).SubType);
        if (kit?.Choices.ElementAtOrDefault(request.rewardIndex) is not { } choice)
            throw new RefusalException("Not on offer", "The tome holds no such reward.");
        Satchel.Take(turn.City, request.inventoryItemId);
        return turn.Give(choice);
    }
}
