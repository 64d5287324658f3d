namespace Tessary.Client.Game.Rewards.Kits;

/// <summary>Takes a reward from a kit. The parameters are the kit's id in the inventory and the reward's index.</summary>
public sealed class RewardSelectionKitChoseOneCommand : Command<int, int>;
