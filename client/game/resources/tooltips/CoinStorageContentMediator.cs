/*
 * Fixes the storage text to coins by passing MONEY to the base mediator.
 */
namespace Tessary.Client.Game.Resources.Tooltips;

public sealed class CoinStorageContentMediator() : AbstractStorageContentMediator(ResourceType.MONEY);
