namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>The server has sent the cauldron's state, for example that it is time for brewing.</summary>
public sealed class CauldronModelUpdatedSignal : Signal<CauldronModelUpdatedSignal>;

public sealed class CauldronIngredientsUpdatedSignal : Signal<CauldronIngredientsUpdatedSignal>;

/// <summary>The server has sent all potion effects, or a new state of one of them.</summary>
public sealed class CauldronPotionEffectsUpdatedSignal : Signal<CauldronPotionEffectsUpdatedSignal>;

public sealed class CauldronResourceDonationDataUpdatedSignal : Signal<CauldronResourceDonationDataUpdatedSignal>;

/// <summary>The stored result of drinking a goblet of potion has been replaced or removed.</summary>
public sealed class CauldronTrophyGobletUsageResultUpdatedSignal : Signal<CauldronTrophyGobletUsageResultUpdatedSignal>;
