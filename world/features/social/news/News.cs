namespace Tessary.World.Features;

/// <summary>The news. The same four pages are always shown, but each week the oldest page becomes the newest one.</summary>
internal static class News
{
    public const string Group = "news";

    private const int Week = 7 * 86_400;
    private const int WeeksShown = 4;

    private static readonly Page[] Pages =
    [
        new(
            "A lantern for every window",
            "Lanterns have been hung up in the whole valley. Visit your neighbors, and see whose city you like best.", "night", IsUrgent: true),
        new(
            "Letters from the builders",
            "Our builders have written down how the streets, homes and workshops of Tessary came to be. Make yourself comfortable and read along.", "valley", Link: "Read more"),
        new(
            "A letter from the elven gardens",
            "The gardeners of the woods share their secrets: polish what is beautiful, and your neighbors will do the same for you.", "woods"),
        new(
            "Masons wanted", "Stone is patient, and so are those who carve it. Raise your workshops this week and show the other cities what yours can do.", "town"),
    ];

    public static long WeekAt(long now) => now / Week;

    public static IEnumerable<NewsVO> Current(long thisWeek)
    {
        for (var week = thisWeek; week > thisWeek - WeeksShown; week--)
        {
            var page = Pages[(week % Pages.Length + Pages.Length) % Pages.Length];
            yield return new NewsVO
            {
                id = (int)week,
                title = page.Title,
                message = page.Text,
                theme = page.Theme,
                type = "general",
                urgent = page.IsUrgent,
                active = "1",
                buttonText = page.Link ?? "",
                buttonType = page.Link is null ? "" : "link",
                buttonValue = page.Link is null ? "" : "https://www.tessary.example/news",
                startTime = (int)(week * Week),
                endTime = (int)((week + WeeksShown) * Week),
            };
        }
    }

    private sealed record Page(string Title, string Text, string Theme, bool IsUrgent = false, string? Link = null);
}
