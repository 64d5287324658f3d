/*
 * Tells listeners that GiftModel has just stored new gift data.
 */
namespace Tessary.Client.Game.Rewards.Gifts;

public sealed class GiftDataUpdatedSignal : Signal<GiftDataUpdatedSignal>;
