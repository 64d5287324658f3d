/*
 * Bundles a headline and building info rows into one tooltip parameter.
 */
using Tessary.Client.Game.Buildings.Infos;

namespace Tessary.Client.Game.Buildings.Production;

public sealed record ProductionTooltipParam(string HeadlineText, IReadOnlyList<IBuildingInfoRow> BuildingInfoRows);
