/*
 * Starts a whole client as a guest and checks that it has static data controllers and that each
 * reports its model as initialized.
 */
using Tessary.Client.Core.Content.StaticData;
using Tessary.Client.Tests.Core.Accounts;

namespace Tessary.Client.Tests.Core.Content.StaticData;

public sealed class StaticTablesTests
{
    [Fact]
    public void Every_table_of_the_market_reaches_its_feature()
    {
        using var player = Player.Guest();

        var tables = player.Client.Container.ResolveAll<StaticDataController>().Distinct().ToList();

        Assert.NotEmpty(tables);
        Assert.DoesNotContain(tables, table => !table.IsConfigModelInitialized);
    }
}
