using Tessary.World.Content;

namespace Tessary.World.Features;

internal sealed class ChallengesFeature : Feature
{
    public override IEnumerable<Resource> AddedResources =>
        [Resources.Plain(
            Challenge.Medals, "Medals", "Earned in a challenge, by making and casting what it asks for.", "challenge")];

    public override IEnumerable<StaticTables.Table> EventFiles =>
    [
        StaticTables.OfEvent(Challenge.Id, new()
        {
            type = Challenge.Id,
            subtype = Challenge.Id,
            components =
            [
                Challenge.Record,
                new EventIntroComponentVO { type = Challenge.Id, subtype = Challenge.Id, headline = "Who Does It Best?",
                    instructions = [] },
            ],
        }),
    ];

    public override IEnumerable<Design> AddedDesigns(People people) =>
    [
        new(Role.Workshop, Challenge.PremiumWorkshop, $"P_{people.Label}_{Challenge.PremiumWorkshop}", "Champion's Workshop",
            "Everything in it hangs in its place, and nobody who works there needs a lamp.")
        {
            Width = 2, Length = 2, Diamonds = 800, Seconds = PremiumBuildings.Seconds, Technology = "wealth_s_1",
        },
    ];

    public override SeasonalEventVO? TakeUp(Turn turn, Occasion occasion) =>
        occasion.Kind == Recurring.Challenge && !turn.City.IsTutorialPending && GreatGoal.Of(turn.City) is null
            ? new() { name = "The Great Challenge" }
            : null;

    /// <summary>Removes the medals of the last challenge when a new one begins.</summary>
    public override void CatchUp(Turn turn)
    {
        if (Challenge.Running(turn) is not { } running || running.Id == turn.City.ChallengeOccasion)
            return;
        turn.City.ChallengeOccasion = running.Id;
        turn.City.Stock.Add(Challenge.Medals, -turn.City.Stock[Challenge.Medals]);
    }

    public override void Hear(Turn turn, Deed deed)
    {
        if (Challenge.MedalsFor(deed) is not (> 0 and var medals) || Challenge.Running(turn) is null)
            return;
        var before = turn.City.Stock[Challenge.Medals];
        if (before >= Challenge.Milestones[^1].Medals)
            return;
        Treasury.Receive(turn.City, Challenge.Medals, medals);
        foreach (var (_, reward) in Challenge.Milestones.Where(each => each.Medals > before && each.Medals <= before + medals))
            turn.Responses.Add(new ResponseChallengeEventServiceGetMilestoneRewards { ResponseData = turn.Give(reward) });
    }
}
