/*
 * Checks the rows of figures that a building's info window shows, alone or beside the next level.
 * Each test defines one or two levels of a building, and Rows turns what the provider returns into
 * one line of text to compare.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Infos;

namespace Tessary.Client.Tests.Game;

public sealed class InfoRowTests : CityTest
{
    private const int Hour = 3600;

    /// <summary>
    /// Products are compared by resource. If both levels make supplies, one row holds both values;
    /// if level 2 makes steel, supplies loses its second value and steel has no first one. Ranking
    /// points are 0 now and 12 later, so their row appears only for an upgrade.
    /// </summary>
    [Theory]
    [InlineData("supplies 30", false, "supplies 10 / h")]
    [InlineData("supplies 30", true, "supplies 10 / h > 30 / h; rankingpoint 0 > 12")]
    [InlineData("steel 3", false, "supplies 10 / h")]
    [InlineData("steel 3", true, "supplies 10 / h > ; steel  > 3 / h; rankingpoint 0 > 12")]
    public void A_row_shows_when_either_level_has_a_value_and_splits_when_the_product_changes(
        string next, bool isUpgrade, string rows)
    {
        Define("Shop", level: 2, with: record => (record.production, record.rankingPoints) = (Manual(Product(next, Hour)), 12));
        var shop = Define("Shop", with: record => record.production = Manual(Product("supplies 10", Hour)));

        Assert.Equal(rows, Rows(shop, isUpgrade));
    }

    [Fact]
    public void A_manufactory_of_several_kinds_has_a_row_for_each()
    {
        Define("Works", "goods", 2, record =>
            record.production = Manual(Product("marble 1", 180), Product("steel 8", 180, 2), Product("supplies 9", 180, 3)));
        var works = Define("Works", "goods", with: record =>
            record.production = Manual(Product("supplies 50", Hour), Product("supplies 5", 120, 2), Product("steel 4", 180, 3)));

        // Rows pair up by resource, not by option: supplies is option 2 now and option 3 later.
        // Level 1 makes supplies twice, yet only the 5 in two minutes is shown, not the 50 in an
        // hour.
        Assert.Equal("supplies 5 / 2m > 9 / 3m; steel 4 / 3m > 8 / 3m; marble  > 1 / 3m", Rows(works, isUpgrade: true));
    }

    [Fact]
    public void A_residence_tells_its_rate_its_time_and_its_people()
    {
        var home = Define("Home", "premium_residential", with: record =>
        {
            record.production = Automatic(60, Product("money 400", 4 * Hour));
            record.provisions = new() { resources = Record("population 12345") };
        });

        // 400 in four hours is 100 an hour; the minimum time of 60 has no row.
        Assert.Equal("money 100 / h; time 4h 00m; population 12.3k", Rows(home, isUpgrade: false));
    }

    [Fact]
    public void A_street_has_no_rows_and_asking_for_them_is_reported()
    {
        Assert.Empty(Rows(Define("Trail", "street"), isUpgrade: false));
        Assert.Equal("NoBuildingInfoDataProvider", Assert.Single(Client.Tracker.Errors).Name);
    }

    /// <summary>
    /// Only rows that ask to be shown are joined. A missing value prints as nothing, which explains
    /// the double space in "steel  &gt; 3 / h".
    /// </summary>
    private string Rows(ICityEntityConfig config, bool isUpgrade) => string.Join("; ",
        from row in Client.Get<IBuildingInfosDataProvider>().GetBuildingInfosForEntityConfig(config, isUpgrade)
        where row.ShouldBeShown()
        select $"{row.GetResourceType()} {row.GetFormattedValue()}{(isUpgrade ? $" > {row.GetFormattedUpgradeValue()}" : "")}");
}
