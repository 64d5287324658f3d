namespace Tessary.Client.Core.Content.Assets;

/// <summary>
/// All asset providers are ready. Fires again with every later manifest. Since the signal may have fired already, check
/// <see cref="IAllAssetsProvider.AreAllProvidersInitialized"/> before waiting for it.
/// </summary>
public sealed class AllAssetProvidersInitializedSignal : Signal<AllAssetProvidersInitializedSignal>;

/// <summary>The city shows a placeholder for an entity whose template could not be loaded.</summary>
public sealed class EmptyCityEntityBundleFoundSignal : Signal<EmptyCityEntityBundleFoundSignal>;
