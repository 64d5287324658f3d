/*
 * Fixes the storage text to supplies by passing SUPPLIES to the base mediator.
 */
namespace Tessary.Client.Game.Resources.Tooltips;

public sealed class SupplyStorageContentMediator() : AbstractStorageContentMediator(ResourceType.SUPPLIES);
