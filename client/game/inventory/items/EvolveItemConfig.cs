/*
 * Gives evolve items a configuration type of their own, without adding members.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Inventory.Items;

public interface IEvolveItemConfig : IItemConfig;

public sealed class EvolveItemConfig(ItemVO vo) : ItemConfig(vo), IEvolveItemConfig;
