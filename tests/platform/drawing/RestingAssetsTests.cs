/*
 * Watches simple assets with a budget of 100 bytes and lets time run to see which of them have to
 * give up their bytes.
 */
namespace Tessary.Platform.Tests.Drawing;

public sealed class RestingAssetsTests
{
    /// <summary>
    /// In the first row 120 bytes are held, yet both assets stay. In the second, 60 more are coming
    /// and the shown asset loses its 60. Nothing goes within the first 0.05 seconds.
    /// </summary>
    [Theory]
    [InlineData(0, 60)]
    [InlineData(60, 0)]
    public void What_was_shown_makes_room_for_what_is_still_being_read_but_not_what_was_prepared(long coming, long left)
    {
        using var host = new HeadlessHost(new MemorySource());
        var resting = host.Stage.Get<RestingAssets>();
        resting.Budget = 100;
        Asset[] assets = [new() { Bytes = 60, AwaitsUse = true }, new() { Bytes = 60 }, new() { ComingBytes = coming }];
        Array.ForEach(assets, resting.Watch);

        host.RunFor(0.05);
        Assert.Equal([60, 60, 0], assets.Select(asset => asset.Bytes));
        host.RunFor(0.4);
        Assert.Equal([60, left, 0], assets.Select(asset => asset.Bytes));
    }

    [Fact]
    public void What_is_on_the_screen_stays_however_long_a_frame_takes()
    {
        using var host = new HeadlessHost(new MemorySource()) { FrameLength = TimeSpan.FromSeconds(1) };
        var (resting, shown) = (host.Stage.Get<RestingAssets>(), new Asset { Bytes = 200 });
        resting.Budget = 100;
        resting.Watch(shown);
        host.Stage.On(FramePhase.PreRender, () => shown.LastUsed = host.Stage.Time.FrameStart);

        host.RunFrames(3);
        Assert.Equal(200, shown.Bytes);
    }

    private sealed class Asset : IRestingAsset
    {
        public long Bytes { get; set; }

        public long ComingBytes { get; init; }

        public bool AwaitsUse { get; init; }

        public double LastUsed { get; set; }

        /// <summary>
        /// Gives up everything at once and says whether there was anything to give. `LastUsed` is
        /// not looked at here, so sparing a recently used asset is up to the caller.
        /// </summary>
        public bool Rest(double since, double longSince)
        {
            if (since < 0 || Bytes == 0)
                return false;
            Bytes = 0;
            return true;
        }
    }
}
