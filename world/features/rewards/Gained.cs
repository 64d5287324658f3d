namespace Tessary.World.Features;

/// <summary>
/// Announces a reward that is kept neither in the stores nor in the inventory, such as experience for a fellowship. The feature
/// that is responsible for this type of reward then gives it to the player.
/// </summary>
/// <param name="Type">The type of the reward, such as <see cref="Reward.OfExperience"/>.</param>
internal sealed record Gained(string Type, string Id, int Amount) : Deed(Id, Amount);
