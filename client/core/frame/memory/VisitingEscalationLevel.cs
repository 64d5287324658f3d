namespace Tessary.Client.Core.Frame.Memory;

/// <summary>The quality with which another player's city is loaded. Lower quality saves memory.</summary>
public enum VisitingEscalationLevel
{
    LoadUsualCity,
    ForceLowEndGraphics,
}
