/*
 * Pairs a resource category with the optional header picture of its tab.
 */
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.City.Windows.Goods;

public sealed class GoodsCategoryTabInfo
{
    public ResourceCategory Category { get; init; }

    public Sprite? TabHeaderSprite { get; init; }
}
