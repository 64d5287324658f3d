using Tessary.Api.Records;
using Tessary.Client.Game.Buildings.Wonders;

namespace Tessary.Client.Game.Research.Knowledge;

public sealed class PurchaseKpProductCommand : Command<IKnowledgePointProduct>;

/// <summary>Pays premium currency for so many points in the wonder of that base name.</summary>
public sealed class PurchaseInstantKPForAWCommand : Command<int, AncientWonderKnowledgePointsDataVO, IResearchPhase, string>;
