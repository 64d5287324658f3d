using Tessary.Client.Engine.Ui.Lists;
using Tessary.Client.Game.Rewards.Gifts;

namespace Tessary.Client.Game.Shop.Window;

/// <summary>Fills the shop's horizontal list with groups of products. The more products a group has, the wider it is.</summary>
public sealed class CashShopGroupScrollViewAdapter(
    Template template, IReadOnlyList<ICashShopGroup> groups, Container container, IPremiumShopModelDataProvider model,
    IGiftModelDataProvider gift) : AbstractTemplateBasedViewAdapter<ICashShopGroup, CashShopGroupMediator>(template, groups)
{
    /// <summary>The space between two cards, and between two groups.</summary>
    public const float Spacing = 18;

    private const float CardWidth = 290;

    // The free space after a short last group. It lets the player scroll that group to the middle of the window.
    private const float RoomAtEnd = 700;

    public override float GetWidthForViewAtPosition(int itemIndex)
    {
        var group = Data[itemIndex];
        var cards = group.Products.Count + (CashShopGroupMediator.HasGift(group, model, gift) ? 1 : 0);
        return cards * (CardWidth + Spacing) - Spacing + (model.ShouldAddPadding(group) ? RoomAtEnd : 0);
    }

    protected override Node InstantiateObject(Template rowTemplate, int viewType) => container.Instantiate(rowTemplate, null);

    protected override void SetViewData(CashShopGroupMediator view, ICashShopGroup data)
    {
        view.Node.SetSize(Axis.Horizontal, GetWidthForViewAtPosition(Data.ToList().IndexOf(data)));
        view.Setup(data);
    }
}
