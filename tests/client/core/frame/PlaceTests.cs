/*
 * Guards the wiring of features by scanning the client's assembly and by starting a guest player.
 * A new configuration mapping or start-up parser without a fitting place attribute fails here, as
 * does a static table that gets no data.
 */
using System.Reflection;
using Tessary.Client.Core.Content.StaticData;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Engine.Device;
using Tessary.Client.Tests.Core.Accounts;

namespace Tessary.Client.Tests.Core.Frame;

public sealed class PlaceTests
{
    [Theory]
    [InlineData(typeof(QuorConfigurationMapping))]
    [InlineData(typeof(IStartupParser))]
    public void EachFeatureHasAPlaceOfItsOwn(Type kind)
    {
        // The engine's services install it themselves, before any feature.
        var places = typeof(PlaceAttribute).Assembly.GetTypes()
            .Where(type => kind.IsAssignableFrom(type) && !type.IsAbstract && type != typeof(SceneManagementConfiguration))
            .GroupBy(type => type.GetCustomAttribute<PlaceAttribute>()?.Place, type => type.Name)
            .ToList();

        // A null key stands for types without the attribute. Two types that share a place would
        // form a group of two and fail the next check.
        Assert.DoesNotContain(places, place => place.Key is null);
        Assert.All(places, place => Assert.Single(place));
        var numbers = places.Select(place => place.Key!.Value.Number).Distinct().Order().ToList();
        // Numbers must run on from the lowest without a gap: 3, 4, 5 passes and 3, 5 does not.
        Assert.Equal(Enumerable.Range(numbers[0], numbers.Count), numbers);
    }

    [Fact]
    public void EveryTableOfTheMarketReachesItsFeature()
    {
        using var player = Player.Guest();

        var tables = player.Client.Container.ResolveAll<StaticDataController>().Distinct().ToList();

        // Must be changed together with the number of tables. It also keeps the next check from
        // passing on an empty list.
        Assert.Equal(38, tables.Count);
        Assert.DoesNotContain(tables, table => !table.IsConfigModelInitialized);
    }
}
