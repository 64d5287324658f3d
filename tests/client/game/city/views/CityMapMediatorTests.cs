/*
 * Loads seven fake street entities through a mediator whose work per view moves the client's clock
 * forward, so the time slicing of the load can be counted without real waiting. SlowMediator
 * supplies the entities, counts the views in UpdateStreetSprite and records how the load ended.
 * The test reads that count once before a frame runs and again after each of two frames.
 */
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Tests.Game;

public sealed class CityMapMediatorTests : CityTest
{
    [Theory]
    [InlineData(false, "3 6 7 finished")]
    [InlineData(true, "3 3 3 cancelled")]
    public void Slow_views_are_made_in_slices_until_the_load_is_cancelled(bool cancels, string expected)
    {
        var mediator = Client.Container.AddComponent<SlowMediator>(new Node());
        mediator.Entities = [.. Enumerable.Range(0, 7).Select(i => new FakeCityEntity(Define($"Path{i}", "street"), new(i, 0)))];
        // Three views take 210 ms, and there the slice stops, while 140 ms after two did not stop
        // it. Seven entities therefore give 3, 6 and 7.
        mediator.Work = () => Client.Host.Clock.Advance(TimeSpan.FromMilliseconds(70));
        List<int> made = [];

        mediator.LoadAllEntitiesAsync();
        if (cancels)
            mediator.CancelLoadingEntitiesImmediately();
        // RunFrames stands in the loop's step, so the first count is what the load made before any
        // frame.
        for (var frame = 0; frame < 3; frame++, Client.Host.RunFrames())
            made.Add(mediator.Made);

        Assert.Equal(expected, $"{string.Join(' ', made)} {mediator.End}");
    }

    private sealed class SlowMediator : AbstractCityMapMediator<OwnCityBehaviorConfiguration>
    {
        public List<ICityEntity> Entities = [];
        public Action? Work;
        public int Made;
        public string End = "";

        protected override IReadOnlyCollection<ICityEntity> GetAllCityEntities() => Entities;

        /// <summary>
        /// Appending instead of assigning makes a second notification visible, as
        /// "finishedfinished".
        /// </summary>
        protected override void NotifyLoadingEntitiesFinished() => End += "finished";

        protected override void NotifyLoadingCancelled() => End += "cancelled";

        protected override void UpdateStreetSprite(ICityEntity street)
        {
            Made++;
            Work!();
        }
    }
}
