/*
 * Pairs a goods category with the sprite its tab shows.
 */
namespace Tessary.Client.Game.Resources.Goods;

public sealed class GoodsCategoryTabInfo
{
    public ResourceCategory Category { get; init; }

    public Sprite? TabHeaderSprite { get; init; }
}
