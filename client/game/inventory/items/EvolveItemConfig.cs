using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Inventory.Items;

public sealed class EvolveItemConfig(ItemVO vo) : ItemConfig(vo), IEvolveItemConfig;
