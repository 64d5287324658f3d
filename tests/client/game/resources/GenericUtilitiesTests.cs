/*
 * Checks three small helpers: a factory that picks a wrapper by class, a stable insertion sort and
 * a comparer that allows duplicate keys.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Libraries.Toolbox;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Tests.Game;

public sealed class GenericUtilitiesTests
{
    [Fact]
    public void A_wrapper_is_chosen_by_the_exact_class()
    {
        var factory = new BaseWrapperFactory<BasePlayerVO, string>();
        factory.Map((BasePlayerVO vo) => vo.name);

        Assert.Equal("Ada", factory.CreateWrapper(new BasePlayerVO { name = "Ada" }));
        // The derived class is accepted as an argument but has no mapping of its own, so the
        // result is null.
        Assert.Null(factory.CreateWrapper(new PlayerVO { name = "Ada" }));
        Assert.Throws<ArgumentException>(() => factory.Map((BasePlayerVO vo) => vo.race));
    }

    [Fact]
    public void Equal_elements_keep_their_order_and_equal_keys_their_entries()
    {
        List<string> list = ["b1", "a", "c", "b2"];
        // Comparing first letters makes b1 and b2 equal, so their order shows whether the sort is
        // stable.
        InsertionSorter.Sort(list, (x, y) => x[0] - y[0]);
        // With the default comparer a SortedList throws on the second key 5.
        var sorted = new SortedList<int, string>(new DuplicateKeyComparer<int>()) { { 5, "x" }, { 3, "y" }, { 5, "z" } };

        Assert.Equal(["a", "b1", "b2", "c"], list);
        Assert.Equal([3, 5, 5], sorted.Keys);
    }
}
