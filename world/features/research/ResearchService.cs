/*
 * Answers the client's requests about research. Start lists every technology with the city's
 * progress, and the others change one technology and return its new record. Apart from UnlockGate
 * they go through WorkOn, and the rules themselves are in Research.
 */
namespace Tessary.World.Features;

internal static class ResearchService
{
    public static List<TechnologyVO> Start(Turn turn, RequestResearchServiceStart _) =>
        [.. Technologies.All.Select(technology => ResearchRecords.Of(turn.City, technology))];

    public static TechnologyVO Invest(Turn turn, RequestResearchServiceInvest request) =>
        WorkOn(turn, request.technologyId, (city, technology) => Research.Invest(city, technology, request.amount));

    public static TechnologyVO PayTechnology(Turn turn, RequestResearchServicePayTechnology request) =>
        WorkOn(turn, request.techId, (city, technology) => Research.Pay(city, technology));

    public static TechnologyVO BuyInstantResearch(Turn turn, RequestResearchServiceBuyInstantResearch request) =>
        WorkOn(turn, request.technologyId, Research.FillWithDiamonds);

    public static TechnologyVO BuyInstantResearchAndUnlock(
        Turn turn, RequestResearchServiceBuyInstantResearchAndUnlock request) =>
        WorkOn(turn, request.technologyId, (city, technology) =>
        {
            // Filling comes first, because Pay refuses a technology that still lacks points.
            Research.FillWithDiamonds(city, technology);
            Research.Pay(city, technology, withDiamonds: true);
        });

    public static TechnologyVO UnlockGate(Turn turn, RequestResearchServiceUnlockGate request)
    {
        // OpenGate refuses an unknown id, so the search after it finds a technology.
        Research.OpenGate(turn.City, request.technologyId);
        return ResearchRecords.Of(turn.City, Technologies.Find(turn.City.People, request.technologyId)!);
    }

    /// <summary>
    /// Open checks parents and gate before the work starts, and the record is made after it, so the
    /// reply shows the new progress.
    /// </summary>
    private static TechnologyVO WorkOn(Turn turn, string? id, Action<City, Technology> work)
    {
        var technology = Research.Open(turn.City, id);
        work(turn.City, technology);
        return ResearchRecords.Of(turn.City, technology);
    }
}
