/*
 * Tracks how a visit was opened, or how the player answered the offer to download.
 */
using Tessary.Client.Core.Frame.Tracking.Events;

namespace Tessary.Client.Game.WorldMap.Visiting;

public sealed class VisitingCityDownloadEvent(string downloadCase)
    : CustomEvent("VisitingCityDownloadEvent", ("VisitingDownloadCase", downloadCase));
