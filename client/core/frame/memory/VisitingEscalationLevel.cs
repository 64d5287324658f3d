namespace Tessary.Client.Core.Frame.Memory;

/// <summary>How sparingly another player's city is loaded.</summary>
public enum VisitingEscalationLevel
{
    LoadUsualCity,
    ForceLowEndGraphics,
}
