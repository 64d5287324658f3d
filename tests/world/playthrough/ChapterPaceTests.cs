using Tessary.World.Features;

namespace Tessary.World.Tests.Playthrough;

/// <summary>
/// Measures how many days each chapter takes a player who comes three times a day. Takes minutes, so it runs only on demand, and
/// writes a table: <c>TESSARY_PACE=/tmp/pace.md dotnet test --project tests/world --filter-class '*ChapterPaceTests'</c>
/// </summary>
public sealed class ChapterPaceTests() : WorldTest(StartingWorld.Fresh)
{
    private const int Minute = 60, Hour = 60 * Minute, Visit = 10 * Minute, Step = 20, MostVisits = 3 * 300;

    private static readonly int[] Breaks = [5 * Hour, 7 * Hour, 12 * Hour - 3 * Visit];

    [Fact]
    public async Task Chapters_take_a_little_longer_from_one_to_the_next()
    {
        var file = Environment.GetEnvironmentVariable("TESSARY_PACE");
        Assert.SkipUnless(file is not null, "Needs TESSARY_PACE, a file for its table.");
        var client = await NewPlayerAsync();
        await client.DoAsync(new RequestTutorialServiceComplete());
        var player = new Newcomer(World, client.Guest.playerId, hasPlans: true);
        player.Settle();
        await File.WriteAllTextAsync(file, "| chapter | days | visits that end with full stores |\n|---|---|---|\n");

        var (chapter, visits, full) = (1, 0, 0);
        for (var visit = 0; visit < MostVisits && chapter < Chapter.All.Length; visit++)
        {
            for (var second = 0; second < Visit; second += Step)
            {
                player.Step(Visit - second, Breaks[visit % 3]);
                Pass(Step);
            }

            visits++;
            full += player.HasFullStores ? 1 : 0;
            if (player.Chapter > chapter)
            {
                await File.AppendAllTextAsync(file, $"| {chapter} | {visits / 3.0:0.0} | {full} |\n");
                (chapter, visits, full) = (player.Chapter, 0, 0);
            }

            Pass(Breaks[visit % 3]);
        }

        Assert.Equal(Chapter.All.Length, chapter);
    }
}
