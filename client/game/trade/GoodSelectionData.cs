using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Trade;

/// <param name="OtherSelectedResource">The good on the other side of the trade, if it is chosen.</param>
public sealed record GoodSelectionData(ResourceType? OtherSelectedResource, Action<IGoodsInfo> Callback);
