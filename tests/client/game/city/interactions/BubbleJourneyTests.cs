using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Resources;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

/// <summary>In a crowded town most bubbles float over a neighbour of the building that they belong to.</summary>
public sealed class BubbleJourneyTests : IDisposable
{
    private readonly Mayor mayor = new(StartingWorld.Advanced);

    public BubbleJourneyTests() => mayor.CloseGreetings();

    private CityMapView Map => mayor.Client.Find<CityMapView>();

    public void Dispose() => mayor.Dispose();

    [Fact]
    public void A_teleport_takes_the_building_whose_bubble_is_tapped()
    {
        mayor.Get<ICityActionStateModelSetter>().SelectedSpell = Spells();
        mayor.Get<ChangeToCastSpellModeSignal.Trigger>().Fire(Spells());
        mayor.Client.Host.RunFor(1);
        var (building, bubble) = FindBubbleOverNeighbour();
        var (spells, stored) = (Spells().Amount, Stored(building));

        mayor.Client.Host.Tap(bubble);
        mayor.Player.Click("confirmButton");

        mayor.Client.RunUntil(() => Stored(building) == stored + 1 && Spells().Amount == spells - 1);
        Assert.DoesNotContain(building, mayor.Entities);
        Assert.Empty(mayor.Client.Problems);
    }

    [Fact]
    public void A_double_click_casts_one_spell()
    {
        ISpellItem Spell() => mayor.Get<IInventoryDataProvider>()
            .GetSpellItems().Single(item => item.Spell.SpellResourceType == ResourceType.SPELL_GOOD_PRODUCTION_BOOST);
        var amount = Spell().Amount;
        mayor.Get<ICityActionStateModelSetter>().SelectedSpell = Spell();
        mayor.Get<ChangeToCastSpellModeSignal.Trigger>().Fire(Spell());
        mayor.Client.Host.RunFor(1);
        var (cameras, place) = (mayor.Get<ICityMapCameraController>().GetDepthSortedCameras(), Vector2.Zero);
        Assert.Contains(mayor.Entities, building =>
        {
            if (Map.GetView(building) is not { Bubble: { IsClickable: true, Icon: not null } } view)
                return false;
            foreach (var camera in cameras)
                (camera.Node.Position, camera.OrthographicSize) = (view.Center, 4);
            place = cameras[0].WorldToScreen(view.Center);
            return Map.GetBubbleAt(place) is null && Map.GetBuildingAt(place) == building;
        });

        mayor.Client.Host.Tap(place);
        mayor.Client.Host.RunFor(0.2);
        mayor.Client.Host.Tap(place);
        mayor.Client.Host.RunFor(1);

        Assert.Equal(amount - 1, Spell().Amount);
    }

    [Fact]
    public void A_tap_on_a_bubble_collects_from_its_building_alone()
    {
        var (building, bubble) = FindBubbleOverNeighbour();
        var ready = mayor.Entities.Where(entity => entity.CanCollect()).ToList();

        mayor.Client.Host.Tap(bubble);
        mayor.AwaitAnswers();

        Assert.Equal([building], ready.Where(entity => !entity.CanCollect()));
    }

    [Fact]
    public void A_double_click_on_a_bubble_does_not_open_the_building_behind_it()
    {
        var (building, bubble) = FindBubbleOverNeighbour(neighbour => !neighbour.CanCollect());

        mayor.Client.Host.Tap(bubble);
        mayor.Client.Host.RunFor(0.2);
        mayor.Client.Host.Tap(bubble);
        mayor.Client.Host.RunFor(1);

        Assert.Equal((false, null), (building.CanCollect(), mayor.Player.Window));
        mayor.Client.Host.Tap(bubble);
        mayor.Player.Until(() => mayor.Player.Window is not null);
    }

    [Fact]
    public void From_far_away_a_bubble_speaks_for_its_neighbours_until_it_is_collected()
    {
        LookFrom(4);
        var all = Shown();
        LookFrom(16);
        var speakers = Shown();
        Assert.InRange(speakers.Count, 3, all.Count / 2);

        mayor.Collect([.. speakers]);
        mayor.Client.Host.RunFor(1);

        Assert.NotEmpty(Shown().Except(speakers));

        void LookFrom(float distance)
        {
            foreach (var camera in mayor.Get<ICityMapCameraController>().GetDepthSortedCameras())
                camera.OrthographicSize = distance;
            mayor.Client.Host.RunFor(0.1f);
        }

        List<ICityEntity> Shown() => mayor.City.GetEntitiesOfType(CityEntityType.RESIDENTIAL)
            .FindAll(
                house => house.CanCollect() && Map.GetView(house)?.Bubble is { } bubble && bubble.IsHit(bubble.Node.Position));
    }

    private ISpellItem Spells() =>
        mayor.Get<IInventoryDataProvider>()
            .GetSpellItems().Single(item => item.Spell.SpellResourceType == ResourceType.TELEPORT_SPELL);

    private int Stored(ICityEntity building) => mayor.Get<IInventoryDataProvider>().GetCityEntityItems()
        .Where(item => item.CityEntityConfig.Id == building.CityEntityConfig.Id).Sum(item => item.Amount);

    private (ICityEntity Building, Vector2 Bubble) FindBubbleOverNeighbour(Predicate<ICityEntity>? suits = null)
    {
        foreach (var building in mayor.City.GetEntitiesOfType(CityEntityType.RESIDENTIAL).Where(house => house.CanCollect()))
        {
            if (Map.GetView(building)?.Bubble is not { IsClickable: true, Icon: not null } bubble)
                continue;
            var cameras = mayor.Get<ICityMapCameraController>().GetDepthSortedCameras();
            foreach (var camera in cameras)
                (camera.Node.Position, camera.OrthographicSize) = (bubble.Node.Position, 4);
            var place = cameras[0].WorldToScreen(bubble.Node.Position);
            if (Map.GetBubbleAt(place) == bubble && Map.GetBuildingAt(place) is { } neighbour && neighbour != building
                && suits?.Invoke(neighbour) != false)
                return (building, place);
        }

        throw new InvalidOperationException("No bubble floats over a neighbour.");
    }
}
