/*
 * Tracks the graphics level at which the loading of a visited city ended, with an empty text for a
 * value outside the enum.
 */
using Tessary.Client.Core.Frame.Tracking.Events;

namespace Tessary.Client.Game.WorldMap.Visiting;

public sealed class VisitingMemoryEvent(VisitingLowMemoryEscalationLevel level) : CustomEvent("VisitedNeighbourCity", ("GraphicLevel", level switch
{
    VisitingLowMemoryEscalationLevel.LoadUsualCity => "HighEndCity",
    VisitingLowMemoryEscalationLevel.ForceLowEndGraphics => "LowEndCity",
    VisitingLowMemoryEscalationLevel.CancelLoading => "CancelledLoading",
    _ => "",
}));
