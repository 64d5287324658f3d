/*
 * Declares a signal without members for updates of episodic rewards.
 */
namespace Tessary.Client.Game.Rewards;

public sealed class EpisodicRewardsUpdatedSignal : Signal<EpisodicRewardsUpdatedSignal>;
