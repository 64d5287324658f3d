namespace Tessary.Client.Game.Resources;

/// <summary>Carries the resource types whose amounts may have changed. The list can be empty.</summary>
public sealed class ResourcesUpdateSignal : Signal<ResourcesUpdateSignal, List<ResourceType>>;

/// <summary>Carries the resource types whose storage capacities may have changed. The list can be empty.</summary>
public sealed class ResourcesUpdateCapSignal : Signal<ResourcesUpdateCapSignal, List<ResourceType>>;

public sealed class ResourceConfigurationsUpdatedSignal : Signal<ResourceConfigurationsUpdatedSignal>;
