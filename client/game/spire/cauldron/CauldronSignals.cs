namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>The server has said which phase it is.</summary>
public sealed class CauldronModelUpdatedSignal : Signal<CauldronModelUpdatedSignal>;

public sealed class CauldronIngredientsUpdatedSignal : Signal<CauldronIngredientsUpdatedSignal>;

/// <summary>All potion effects arrived, or one of them changed.</summary>
public sealed class CauldronPotionEffectsUpdatedSignal : Signal<CauldronPotionEffectsUpdatedSignal>;

public sealed class CauldronResourceDonationDataUpdatedSignal : Signal<CauldronResourceDonationDataUpdatedSignal>;

/// <summary>The server has said what came of a goblet, or that there is none to confirm.</summary>
public sealed class CauldronTrophyGobletUsageResultUpdatedSignal : Signal<CauldronTrophyGobletUsageResultUpdatedSignal>;
