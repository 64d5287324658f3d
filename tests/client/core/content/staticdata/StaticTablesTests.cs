using Tessary.Client.Core.Content.StaticData;
using Tessary.Client.Tests.Core.Accounts;

namespace Tessary.Client.Tests.Core.Content.StaticData;

public sealed class StaticTablesTests
{
    [Fact]
    public void EveryTableOfTheMarketReachesItsFeature()
    {
        using var player = Player.Guest();

        var tables = player.Client.Container.ResolveAll<StaticDataController>().Distinct().ToList();

        Assert.NotEmpty(tables);
        Assert.DoesNotContain(tables, table => !table.IsConfigModelInitialized);
    }
}
