/*
 * Covers the relic overview and the goods overview, both built from templates and judged by the
 * nodes they produce. The relic test fills the relics model first and then classifies the boost
 * views by which child is active. The goods test updates one view twice and counts children, to
 * show that a second update does not add to the first.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Goods;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Resources.Relics;

namespace Tessary.Client.Tests.Game;

public sealed class GoodsAndRelicsTests : HudTest
{
    [Fact]
    public void After_the_boosts_that_work_comes_one_hint_at_the_next_and_then_locks()
    {
        var relics = Inner<RelicsModel>();
        (string Id, int Quality, string Type)[] goods =
            [("marble", 1, "common"), ("crystal", 2, "common"), ("elixir", 3, "common"), ("steel", 1, "sentient")];
        // Just the first relic, marble, has a working boost. Crystal is the next quality of the
        // same type and gets the hint, while elixir and the sentient steel are locked.
        relics.UpdateRelics(
            [.. goods.Select(
                (good, i) => new RelicVO { relic_id = good.Id, quality = good.Quality, amount = 3, boosts = i == 0 })]);
        relics.UpdateRelicBoosts([.. goods.Select(good =>
            new RelicBoostGoodVO { good_id = good.Id, relic_id = good.Id, good_type = good.Type, quality = $"{good.Quality}" })]);

        var overview = Show("Resources/Relics/Overview");
        overview.Require<RelicsOverviewDisplay>().InitOverview(shouldDisplayTooltip: false);

        Assert.Equal(
            ["works", "next", "locked", "locked", "empty", "empty", "empty", "empty", "empty"],
            overview.GetAllInChildren<ProductionBoostView>().Select(view => Describe(view.Node)));
    }

    [Fact]
    public void Seven_goods_in_groups_of_three_and_rows_of_five_take_two_rows_and_keep_their_places()
    {
        Client.Content.With("templates/FiveInARow.xml", """
            <Template based-on="Resources/Goods/Category"><GoodsCategoryContainerView max-goods-per-row="5" /></Template>
            """);
        var view = Place("""<GoodsOverviewView main-container="." category-template="FiveInARow" />""")
            .Require<GoodsOverviewView>();
        string[] names = ["marble", "steel", "planks", "seeds", "money", "supplies", "premium"];

        Update(5);
        Update(8);

        // Seven goods fill a row of five, split into groups of 3 and 2, and leave 2 for a second
        // row. A second update that appended would make these counts grow.
        Assert.Equal(
            [[3, 2], [2]], view.Node.Children[0].Children.Skip(1).Select(row => row.Children.Select(g => g.Children.Count)));
        Assert.Equal("8", view.Node.GetInChildren<GoodsSlotView>()!.Node.Read());
        // A capacity of 0 counts as full, 9 of 4 is held at the slider's end, and 4 of 8 stays
        // below it.
        Assert.Equal(["full", "full", "half"], new[] { (0, 0), (9, 4), (4, 8) }.Select(Fill));

        void Update(int amount) => view.UpdateGoodsCategory([.. names.Select(name => Info(name, amount, null))], "all", "", 3);

        string Fill((int Amount, int Cap) stock)
        {
            var slot = Show("Resources/Goods/Slot").Require<GoodsSlotView>();
            slot.SetGoodsInfo(Info("marble", stock.Amount, stock.Cap));
            return slot.Node.GetInChildren<Slider>()!.NormalizedValue == 1 ? "full" : "half";
        }
    }

    /// <summary>
    /// A missing cap is passed on as 0 with hasCap false, which keeps it distinct from a real
    /// capacity of 0.
    /// </summary>
    private static GoodsInfo Info(string name, int amount, int? cap) => new(
        ResourceType.GetResourceTypeForString(name), name, null, amount, cap ?? 0, isBoosted: false, hasCap: cap is not null);

    /// <summary>
    /// The order of the checks matters: an active unlocked container wins over the hint, and the
    /// lock icon's sprite is looked at last, where a null sprite means an empty place.
    /// </summary>
    private static string Describe(Node view) => view.Named("unlockedContainer").ActiveSelf ? "works"
        : view.Named("unlocksText").ActiveSelf ? "next"
        : view.Named("lockedGoodIcon").Require<Image>().Sprite is not null ? "locked"
        : "empty";
}
