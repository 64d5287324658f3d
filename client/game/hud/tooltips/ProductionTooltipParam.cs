/*
 * Carries a headline and the building info rows below it.
 */
using Tessary.Client.Game.City.Windows.Infos;

namespace Tessary.Client.Game.Hud.Tooltips;

public sealed record ProductionTooltipParam(string HeadlineText, IReadOnlyList<IBuildingInfoRow> BuildingInfoRows);
