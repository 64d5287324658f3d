using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Inventory.Items;

public sealed class ExpansionItemConfig(ItemVO vo) : ItemConfig(vo), IExpansionItemConfig;
