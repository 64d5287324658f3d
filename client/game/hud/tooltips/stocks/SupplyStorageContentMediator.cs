/*
 * Sets the shared storage content to show the SUPPLIES resource.
 */
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.Hud.Tooltips.Stocks;

public sealed class SupplyStorageContentMediator() : AbstractStorageContentMediator(ResourceType.SUPPLIES);
