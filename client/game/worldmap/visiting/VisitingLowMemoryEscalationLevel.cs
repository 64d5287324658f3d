namespace Tessary.Client.Game.WorldMap.Visiting;

/// <summary>How far the loading of a city has given in to a lack of memory.</summary>
public enum VisitingLowMemoryEscalationLevel
{
    LoadUsualCity,
    ForceLowEndGraphics,
    CancelLoading,
}
