/*
 * Sets the shared storage content to show the MONEY resource.
 */
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.Hud.Tooltips.Stocks;

public sealed class CoinStorageContentMediator() : AbstractStorageContentMediator(ResourceType.MONEY);
