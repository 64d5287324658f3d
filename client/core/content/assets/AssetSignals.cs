namespace Tessary.Client.Core.Content.Assets;

/// <summary>Both manifests are set and the cache is listed; again with every later manifest. Ask before waiting for it.</summary>
public sealed class AllAssetProvidersInitializedSignal : Signal<AllAssetProvidersInitializedSignal>;

/// <summary>The city had to show a placeholder for an entity.</summary>
public sealed class EmptyCityEntityBundleFoundSignal : Signal<EmptyCityEntityBundleFoundSignal>;
