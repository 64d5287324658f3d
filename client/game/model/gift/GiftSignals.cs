/*
 * Announces changed gift data without payload; listeners query the gift model for it.
 */
namespace Tessary.Client.Game.Model.Gift;

public sealed class GiftDataUpdatedSignal : Signal<GiftDataUpdatedSignal>;
