/*
 * Checks that seeded draws repeat and stay within their bounds, and that points in the unit circle
 * are spread evenly by area.
 */
namespace Tessary.Platform.Tests.Chance;

public sealed class RandomSourceTests
{
    [Fact]
    public void A_seed_repeats_its_draws_within_their_bounds()
    {
        var random = new RandomSource();
        int[] Draw() => [.. Enumerable.Range(0, 200).Select(_ => random.Range(2, 5))];
        random.Seed(7);
        var first = Draw();
        random.Seed(7);
        Assert.Equal(first, Draw());
        Assert.Equal([2, 3, 4], first.Distinct().Order());
        // With the bounds reversed, the first one comes back.
        Assert.Equal(3, random.Range(3, 1));
    }

    [Fact]
    public void Points_fill_the_disc_evenly()
    {
        var random = new RandomSource().Seed(1);
        var disc = Enumerable.Range(0, 8000).Select(_ => random.InsideUnitCircle().Length()).ToList();
        Assert.InRange(disc.Max(), 0.99f, 1.0001f);
        // Half the radius holds a quarter of the area, so about 2000 of 8000 points; evenly drawn
        // radii would give about 4000.
        Assert.InRange(disc.Count(radius => radius < 0.5f), 1850, 2150);
    }
}
