namespace Tessary.World.Features;

/// <summary>The rules of a challenge: how players earn medals, and which rewards they get for them.</summary>
internal static class Challenge
{
    public const string Id = "challengeEvent", Medals = "medals", PremiumWorkshop = "Premium_Workshop";

    public static readonly (int Medals, Reward Reward)[] Milestones =
    [
        (40, Reward.Of(Resources.Knowledge, 5)), (90, Reward.Kit("tome_trade")), (150, Reward.Portrait("champion")),
        (220, Reward.Of(Resources.Premium, 60)), (300, Reward.Kit("tome_beauty")), (380, Reward.Building(PremiumWorkshop)),
    ];

    /// <summary>The workshop products that earn medals.</summary>
    private static readonly (int Option, int Medals, string Title)[] Products =
    [
        (2, 2, "Simple Tools"), (3, 6, "Fresh Bread"), (4, 14, "Fine Tools"), (5, 30, "Market Baskets"),
    ];

    private static readonly (string Spell, int Medals)[] Casts = [
        (Spells.Knowledge, 25), ("spell_supply_production_boost_1", 15)];

    public static ChallengeConfigComponentVO Record => new()
    {
        id = Id,
        name = "The Great Challenge",
        milestones = [.. Milestones.Select(each => new MilestoneVO
        {
            effortNeeded = each.Medals, reward = each.Reward.Record<RewardVO>((People?)null),
        })],
        types =
        [
            new() { id = "produce", title = "Produce in your workshops", icon = "" },
            new() { id = "spend", title = "Cast spells", icon = "" },
        ],
        slots =
        [
            .. Products.Select((each, index) => new SlotVO
            {
                typeId = "produce", subType = $"{each.Option}", medals = each.Medals, position = index, title = each.Title,
                    icon = "",
                baseNames = [.. Blueprints.NamesOf(Role.Workshop)],
            }),
            .. Casts.Select((each, index) => new SlotVO
            {
                typeId = "spend", subType = each.Spell, medals = each.Medals, position = index,
                    title = Spells.Get(each.Spell).Name, icon = "",
            }),
        ],
    };

    public static Occasion? Running(Turn turn) => turn.City.Occasions.Keys.Select(turn.Calendar.Find)
        .FirstOrDefault(occasion => occasion.Kind == Recurring.Challenge && occasion.End > turn.Now);

    public static int MedalsFor(Deed deed) => deed switch
    {
        Collected { Building: { Blueprint.Design.Role: Role.Workshop } workshop } =>
            Array.Find(Products, each => each.Option == workshop.Option).Medals,
        Cast cast => Array.Find(Casts, each => each.Spell == cast.Spell).Medals,
        _ => 0,
    };
}
