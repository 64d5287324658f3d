/*
 * Checks the value types under the resource code: kinds, single amounts, collections, the builder
 * and the filters. Kinds are looked up by name and shared as single objects, so several assertions
 * compare references. Collections are written as text such as "steel 5, marble 1", which makes
 * both their order and their zero entries part of what is compared.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Tests.Game;

public sealed class ResourceValueTests : ModelTest
{
    [Fact]
    public void A_name_gives_one_object_whatever_its_case_and_padding()
    {
        Assert.Same(Steel, ResourceType.GetResourceTypeForString(" Steel "));
        // The lookup goes by the kind's name, builder, and not by the field's name.
        Assert.Same(ResourceType.Building.WORKER, ResourceType.GetExistingResourceType("builder"));
        Assert.Same(ResourceType.Relics.CRYSTAL, ResourceType.GetRelicResourceTypeFor(ResourceType.CRYSTAL));
        Assert.Null(ResourceType.GetRelicResourceTypeFor(Money));
        Assert.Null(ResourceType.GetResourceTypeForString(" "));
        // Must come before the shard kind is requested below, since that request is what registers
        // the name.
        Assert.Null(ResourceType.GetExistingResourceType("b_tower_shards"));

        var shards = ResourceType.GetRuneShardResourceType("B_Tower");

        Assert.Equal("b_tower_shards", shards.GetName());
        Assert.Same(shards, ResourceType.GetExistingResourceType("b_tower_shards"));
    }

    [Fact]
    public void Every_predefined_kind_is_registered()
    {
        // Identity is compared instead of equality because a placeholder equals the kind it stands
        // for, and a set could merge the two.
        var kinds = typeof(ResourceType).GetNestedTypes().Append(typeof(ResourceType)).SelectMany(group => group.GetFields())
            .Select(field => field.GetValue(null)).OfType<ResourceType>().ToHashSet(ReferenceEqualityComparer.Instance);

        // Adding or removing a predefined kind means changing this count.
        Assert.Equal(144, kinds.Count);
        Assert.Subset(ResourceType.All().ToHashSet<object?>(ReferenceEqualityComparer.Instance), kinds);
    }

    [Fact]
    public void A_placeholder_finds_the_amount_of_the_good_it_stands_for()
    {
        var placeholder = ResourceType.DynamicTypes.BOOSTED_SENTIENT_LVL_2_PLUS_1;
        var stock = Amounts("sentientcrystal 3, sentientsilk 5");

        // The link is set on a static object, so it reaches beyond this test until it is cleared
        // below.
        placeholder.SetRealResourceType(ResourceType.SentientGoods.SENTIENT_SILK);
        Assert.Equal(5, stock.GetValueFor(placeholder));
        Assert.True(ResourceType.SentientGoods.SENTIENT_SILK == placeholder);

        // Without a link the placeholder has its own name again and no longer finds the silk.
        placeholder.SetRealResourceType(null);
        Assert.Equal("boosted_sentient_plus_1_quality_2", placeholder.GetName());
        Assert.Equal(0, stock.GetValueFor(placeholder));
    }

    [Theory]
    [InlineData(7, 0.1f, 1)]
    [InlineData(10, 1.5f, 15)]
    [InlineData(-3, 0.5f, -1)]
    public void A_factor_rounds_up(int amount, float factor, int product) =>
        Assert.Equal(product, (new Resource(Steel, amount) * factor).Value);

    [Fact]
    public void Arithmetic_spans_both_collections_and_keeps_zeros()
    {
        Assert.Equal("steel 8, marble 1", Text(Amounts("steel 5, marble 1, steel 3")));
        // Steel comes to 5 - 5 and keeps its entry at 0, and marble, absent on the left, goes to
        // -2.
        Assert.Equal("steel 0, marble -2", Text(Amounts("steel 5") - Amounts("marble 2, steel 5")));
        Assert.Equal("steel 5", Text(null + Amounts("steel 5")));
        // Steel lacks 10 - 4 = 6. A demand of 0 marble lacks nothing and gets no entry.
        Assert.Equal("steel 6", Text(Amounts("steel 4").GetMissingResourcesTo(Amounts("steel 10, marble 0"))));
        // Steel allows 25 / 10 = 2 whole times and marble 33, so the smaller one counts. The silk
        // of 0 sets no limit and must not cause a division by zero. With no limit at all, the next
        // line gets the largest int.
        Assert.Equal(2, Amounts("steel 25, marble 100").GetMaximumTimesOfResource(Amounts("steel 10, marble 3, silk 0")));
        Assert.Equal(int.MaxValue, Amounts("").GetMaximumTimesOfResource(Amounts("")));
        Assert.Null(new Resource(Steel, 7) / 0);
    }

    [Fact]
    public void A_safe_instance_does_not_follow_its_source()
    {
        var reused = Amounts("steel 2").MutableCopy();
        var kept = reused.SafeInstance();

        // Adding a collection to itself reads and writes the same entries, and must double the 2
        // exactly once.
        reused.Add(reused);
        reused.SubtractFrom(Marble, 3);

        Assert.Equal(("steel 2", "steel 4, marble -3"), (Text(kept), Text(reused)));
    }

    [Fact]
    public void The_builder_sorts_filters_and_puts_knowledge_first()
    {
        // The repeated Money must do no harm. Kinds missing from this order, such as orcs and
        // mana, come after the listed ones as the record gives them.
        ResourceCollectionBuilder.SetResourceTypeOrder([Money, Supplies, Steel, Money]);
        var record = Record("orcs 1, steel 2, mana 3, supplies 0, money 4, silk 5");
        record.resources[""] = 9;
        record.strategy_points = new StrategyPointsVO();

        var built =
            ResourceCollectionBuilder.Init().WithVO(record).WithMinValue(1).ExcludeResourcesTypes(ResourceType.SILK).Build();

        // Supplies fall below the minimum of 1, silk is excluded and the entry with the empty name
        // is dropped. Knowledge points stay in front even at 0, so the minimum does not apply to
        // them.
        Assert.Equal("knowledge_points 0, money 4, steel 2, orcs 1, mana 3", Text(built));
        Assert.Same(ResourceCollection.EMPTY_COLLECTION, ResourceCollectionBuilder.From(null));
    }

    [Fact]
    public void Filters_do_not_disturb_each_other()
    {
        var amounts = Amounts("steel 5, marble -2, silk 0");
        // Both ranges have to hold. If the wider second one replaced the first, marble at -2 would
        // come back.
        var positive = amounts.CreateFilter().InRange(FilterRange.POSITIVE).InRange(new(-9, 9));
        // The result follows the order of the included kinds, and an exclusion beats an inclusion
        // of the same kind. Money is not in the source and adds no entry.
        var ordered = amounts.CreateFilter().IncludeTypes(ResourceType.SILK, Money, Steel, Marble).ExcludeTypes(Marble);

        Assert.Equal("marble -2, silk 0", Text(amounts.CreateFilter().ExcludeTypes(Steel).Filter().ToList()));
        Assert.Equal("silk 0, steel 5", Text(ordered.Filter().ToCollection()));
        Assert.Equal("steel 5", Text(positive.Filter().ToList()));
    }
}
