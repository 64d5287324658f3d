namespace Tessary.Client.Game.Rewards.Kits;

/// <summary>
/// Opens a selection kit and takes the reward that the player has chosen. The arguments are the id of the kit in the inventory
/// and the index of the reward.
/// </summary>
public sealed class RewardSelectionKitChoseOneCommand : Command<int, int>;
