/*
 * Feeds basic values and provision settings into a test client's models and reads them back
 * through the data providers. Lookups that fail still return a value such as 0 or null, so the
 * tests also compare the error names gathered by the client's tracker.
 */
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.BasicValues;
using Tessary.Client.Game.Resources.Provisions;

namespace Tessary.Client.Tests.Game;

public sealed class BasicValuesAndProvisionsTests : ModelTest
{
    /// <summary>
    /// Resolved anew on each access, so the lookup after a restart within a test does not hold on
    /// to an earlier instance.
    /// </summary>
    private IProvisionResourcesDataProvider Provisions => Client.Get<IProvisionResourcesDataProvider>();

    [Fact]
    public void Basic_values_round_half_to_even_and_a_missing_limit_is_reported()
    {
        // Both values are midpoints: 2.5 goes down to 2 and 3.5 up to 4, which rounding half up
        // would not give. The player's own id selects the first value, another id the second.
        Client.Get<IBasicValuesModelSetter>().AddBasicValue(new() { id = "bv_runeshards_kpvalue_self", value = 2.5 });
        Client.Get<IBasicValuesModelSetter>().AddBasicValue(new() { id = "bv_runeshards_kpvalue_others", value = 3.5 });
        var values = Client.Get<IBasicValuesModelDataProvider>();

        Assert.Equal(2, values.GetRuneShardToKpConversionAmount(PlayerId));
        Assert.Equal(4, values.GetRuneShardToKpConversionAmount(PlayerId + 1));
        Assert.Equal(0, values.GetContributionsOverviewLimit());
        Assert.Equal(["InvalidContributionsDisplayLimit"], Client.Tracker.ErrorNames);
    }

    [Fact]
    public void Only_provisions_have_a_demand()
    {
        DefineSets("requirements_ch21 work");
        Client.Get<IProvisionResourcesModelSetter>().SetProvisionResources([ResourceType.PROSPERITY]);

        // Prestige is in neither the set nor the setter's list and still has a demand. Steel
        // yields null, and the four lookups leave a single error.
        Assert.Equal(
            ["required_work", "required_prosperity", "required_prestige", null],
            new[] { ResourceType.COMMUNITY_WORK, ResourceType.PROSPERITY, ResourceType.PRESTIGE, Steel }
                .Select(type => Provisions.GetRequiredResourceType(type)?.GetName()));
        Assert.Equal(["NoProvisionResource"], Client.Tracker.ErrorNames);
    }

    [Fact]
    public void The_hud_shows_the_first_provision_until_the_player_picks_one()
    {
        Assert.Null(Provisions.GetSelectedHUDResource());
        DefineSets("requirements_ch21 work prosperity");
        Assert.Equal(ResourceType.COMMUNITY_WORK, Provisions.GetSelectedHUDResource());

        // Prosperity is second in the set, so finding it after the restart proves that the choice
        // was stored and not derived again.
        Client.Get<SelectHUDProvisionResourceCommand>().Execute(ResourceType.PROSPERITY);
        Client.Restart();

        Assert.Equal(ResourceType.PROSPERITY, Provisions.GetSelectedHUDResource());
    }
}
