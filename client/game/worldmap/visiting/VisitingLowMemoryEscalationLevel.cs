namespace Tessary.Client.Game.WorldMap.Visiting;

/// <summary>How a visited city is loaded. Whenever memory runs low during loading, the next level is used.</summary>
public enum VisitingLowMemoryEscalationLevel
{
    LoadUsualCity,
    ForceLowEndGraphics,
    CancelLoading,
}
