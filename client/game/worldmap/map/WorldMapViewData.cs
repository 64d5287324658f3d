namespace Tessary.Client.Game.WorldMap.Map;

/// <summary>Where the panels of provinces go.</summary>
public sealed record WorldMapViewData(Node DiscoveredCitiesInfoParent, Node ProvincesInfoParent);
