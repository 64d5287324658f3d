/*
 * Carries the bonuses and the adjacency count to the tooltip as one parameter.
 */
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Engine.Ui.Tooltips.Buildings;

public readonly record struct MultipleProductionSetBonusTooltipParam(IReadOnlyList<IResourceInfo> Bonuses, int AdjacencyCount);
