using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Trade;

/// <param name="OtherSelectedResource">The good on the other side of the trade. Null if the player has not chosen it yet.</param>
public sealed record GoodSelectionData(ResourceType? OtherSelectedResource, Action<IGoodsInfo> Callback);
