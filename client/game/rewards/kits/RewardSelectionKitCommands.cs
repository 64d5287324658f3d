namespace Tessary.Client.Game.Rewards.Kits;

/// <summary>Opens the inventory item of that id and takes the reward at that place in its kit.</summary>
public sealed class RewardSelectionKitChoseOneCommand : Command<int, int>;
