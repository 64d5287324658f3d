using Tessary.Client.Game.Inventory.Items;

namespace Tessary.Client.Game.Buildings.Wonders;

/// <summary>Puts the item's knowledge points into the research of the wonder; another player's is a preview entity.</summary>
public sealed class UseAwKpSpendingItemCommand : Command<ICityEntity, IKnowledgePointItem>;
