using Tessary.Api.Records;
using Tessary.Client.Game.Buildings.Wonders;

namespace Tessary.Client.Game.Research.Knowledge;

public sealed class PurchaseKpProductCommand : Command<IKnowledgePointProduct>;

/// <summary>
/// Buys knowledge points for an ancient wonder. The integer is the number of points, and the string is the wonder's base name.
/// </summary>
public sealed class PurchaseInstantKPForAWCommand : Command<int, AncientWonderKnowledgePointsDataVO, IResearchPhase, string>;
