/*
 * Simulates research during the tutorial. Setup builds the list of technologies for the player's
 * race and marks the starting progress; the handlers then look up a technology by id, change it in
 * place and return it. The list thus carries the progress from one request to the next, and Setup
 * has to run before research requests can find anything.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Tutorial.Backend;

public sealed class FakeTechTreeController : FakeBackendController
{
    private readonly IResearchTechnologiesConfigDataProvider configs;
    /// <summary>
    /// Setup replaces the whole list, which discards the progress of an earlier run.
    /// </summary>
    private List<TechnologyVO> technologies = [];

    public FakeTechTreeController(
        IOwnPlayerModelDataProvider ownPlayer, FakeResourcesController resources, IResearchTechnologiesConfigDataProvider configs)
        : base(ownPlayer, resources)
    {
        this.configs = configs;
        // The lambda reads the field when the request arrives. Passing the list itself here would
        // pin the empty one that exists before Setup.
        MapRequestHandler((RequestResearchServiceStart _) => new ResponseResearchServiceStart { ResponseData = technologies });
        MapRequestHandler<RequestResearchServiceInvest, ResponseResearchServiceInvest>(RequestUseStrategyPoints);
        MapRequestHandler<RequestResearchServicePayTechnology, ResponseResearchServicePayTechnology>(RequestPayTechnology);
    }

    /// <summary>Lists all technologies of the player's people. New players have already researched two of them.</summary>
    public override void Setup()
    {
        technologies =
        [
            .. configs.GetAllTechnologiesConfigs().Where(config => config.Race == OwnPlayer.Race)
                .Select(config => new TechnologyVO
            {
                id = config.Id, progress = new ResearchTechnologyProgressVO { tech_id = config.Id },
            }),
        ];
        var people = IsHuman ? "humans" : "elves";
        // A missing id skips the assignment, so a configuration without this technology does not
        // stop the setup.
        GetTechnology(people + "_root")?.progress.is_paid = true;
        if (GetTechnology(people + "_main_hall_s")?.progress is { } hall)
        {
            hall.is_paid = true;
            hall.currentSP = 1;
        }

        GetTechnology(people + "_good_bonus_1")?.boosted_good = ResourceType.MARBLE.GetName();
    }

    private TechnologyVO? GetTechnology(string id) => technologies.Find(technology => technology.id == id);

    private ResponseResearchServiceInvest? RequestUseStrategyPoints(RequestResearchServiceInvest request)
    {
        // An unknown technology is turned down before any knowledge points are deducted.
        if (GetTechnology(request.technologyId) is not { } technology)
            return null;
        technology.progress.currentSP += request.amount;
        Resources.SubstractResource(ResourceType.KNOWLEDGE_POINTS, request.amount);
        return new ResponseResearchServiceInvest { ResponseData = technology };
    }

    private ResponseResearchServicePayTechnology? RequestPayTechnology(RequestResearchServicePayTechnology request)
    {
        if (GetTechnology(request.techId) is not { } technology)
            return null;
        // Sets the flag without touching the resources; the points were already deducted when they
        // were invested.
        technology.progress.is_paid = true;
        return new ResponseResearchServicePayTechnology { ResponseData = technology };
    }
}
