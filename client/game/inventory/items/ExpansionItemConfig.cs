/*
 * Gives expansion items a configuration type of their own, without adding members.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Inventory.Items;

public interface IExpansionItemConfig : IItemConfig;

public sealed class ExpansionItemConfig(ItemVO vo) : ItemConfig(vo), IExpansionItemConfig;
