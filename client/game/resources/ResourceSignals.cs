namespace Tessary.Client.Game.Resources;

/// <summary>The kinds whose amount may have changed; there may be none.</summary>
public sealed class ResourcesUpdateSignal : Signal<ResourcesUpdateSignal, List<ResourceType>>;

/// <summary>The kinds whose storage capacity may have changed; there may be none.</summary>
public sealed class ResourcesUpdateCapSignal : Signal<ResourcesUpdateCapSignal, List<ResourceType>>;

public sealed class ResourceConfigurationsUpdatedSignal : Signal<ResourceConfigurationsUpdatedSignal>;
