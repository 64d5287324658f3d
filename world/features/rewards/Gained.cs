namespace Tessary.World.Features;

/// <summary>
/// Announces a reward that <see cref="Payout"/> cannot give itself, such as experience for a fellowship. A feature must give it.
/// </summary>
/// <param name="Type">The type of the reward, such as <see cref="Reward.OfExperience"/>.</param>
internal sealed record Gained(string Type, string Id, int Amount) : Deed(Id, Amount);
