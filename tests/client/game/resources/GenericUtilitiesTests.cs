using Tessary.Api.Records;
using Tessary.Client.Core.Libraries.Toolbox;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Tests.Game;

public sealed class GenericUtilitiesTests
{
    [Fact]
    public void AWrapperIsChosenByTheExactClass()
    {
        var factory = new BaseWrapperFactory<BasePlayerVO, string>();
        factory.Map((BasePlayerVO vo) => vo.name);

        Assert.Equal("Ada", factory.CreateWrapper(new BasePlayerVO { name = "Ada" }));
        Assert.Null(factory.CreateWrapper(new PlayerVO { name = "Ada" }));
        Assert.Throws<ArgumentException>(() => factory.Map((BasePlayerVO vo) => vo.race));
    }

    [Fact]
    public void EqualElementsKeepTheirOrderAndEqualKeysTheirEntries()
    {
        List<string> list = ["b1", "a", "c", "b2"];
        InsertionSorter.Sort(list, (x, y) => x[0] - y[0]);
        var sorted = new SortedList<int, string>(new DuplicateKeyComparer<int>()) { { 5, "x" }, { 3, "y" }, { 5, "z" } };

        Assert.Equal(["a", "b1", "b2", "c"], list);
        Assert.Equal([3, 5, 5], sorted.Keys);
    }
}
