namespace Tessary.World.Features;

/// <summary>The players whom a player has helped, and when each of them was last helped, in Unix seconds.</summary>
[SavedAs("HelpGiven")]
internal sealed class HelpGiven
{
    public Dictionary<int, long> To { get; set; } = [];
}

/// <summary>Lets players help buildings in the cities of their neighbours. A player can help each neighbour once a day.</summary>
internal static class Helping
{
    /// <summary>
    /// The ids of the effects that show a neighbour's help in the client: for culture buildings, for builders and for the main
    /// hall.
    /// </summary>
    public const int CultureEffect = 901, BuildersEffect = 902, HallEffect = 903;

    /// <summary>The fraction by which a neighbour's help shortens a construction.</summary>
    public const double BuildersShare = 0.1;

    /// <summary>A construction that takes fewer seconds does not use up a neighbour's help.</summary>
    public const int ShortestHelped = 60;

    private const int Cooldown = 23 * 3600, AdmirationTime = 8 * 3600, MaxOffers = 3, BonusFactor = 2, HelpsPerChest = 5;

    /// <summary>The rewards in the chest that a player sometimes gets for helping.</summary>
    public static readonly Pool Thanks = Pool.OfChest(
        "neighbourly_help", (35, Reward.Flexible("coins")), (35, Reward.Flexible("supplies")), (20, Reward.Flexible("goods")),
        (10, Reward.Of(Resources.Knowledge, 3)));

    /// <summary>The seconds until the helper may help the other player again.</summary>
    public static int CooldownOf(Turn turn, int helper, int helped) => Remaining(turn, helper, helped);

    /// <summary>How many seconds the helper has left to help back for double coins.</summary>
    public static int ReturnTimeOf(Turn turn, int helper, int helped) => Remaining(turn, helped, helper);

    public static List<Building> Offers(City city) =>
    [
        .. city.Buildings.Where(building => building is { IsConnected: true, Activity: not Activity.UnderConstruction }
                && !city.AdmiredUntil.ContainsKey(building.Id)
                && building.Blueprint.Role is Role.TownHall or Role.WorkerHut or Role.Culture)
            .GroupBy(building => building.Blueprint.Role).OrderBy(kind => kind.Key == Role.TownHall ? 0 : 1)
            .Select(kind => kind.MaxBy(building => building.Blueprint.Culture)!).Take(MaxOffers),
    ];

    public static Amounts RewardOf(Turn turn, int helped)
    {
        var coins = Math.Max(20, Treasury.CapsOf(turn.City)["money"] / 100);
        return new() { ["money"] = coins * (ReturnTimeOf(turn, turn.PlayerId, helped) > 0 ? BonusFactor : 1) };
    }

    /// <summary>How many coins a player gets each time a neighbour helps the player's main hall.</summary>
    public static int CoinsFor(Blueprint hall) => Math.Max(40, hall.Capacity["money"] / 50);

    /// <summary>Applies a player's help to a building in the owner's city, and adds a notice for the owner.</summary>
    public static void Apply(Turn owner, Building building, int helper)
    {
        var city = owner.City;
        Notifier.Tell(owner, new Notice
        {
            Type = Notice.Polished,
            Player = helper,
            Name = building.Blueprint.Design.Name,
            Building = building.Id,
        });
        switch (building.Blueprint.Role)
        {
            case Role.TownHall:
                city.HelpedHall++;
                break;
            case Role.WorkerHut:
                city.HelpedBuilders = Math.Min(city.HelpedBuilders + 1, building.Blueprint.Level);
                break;
            default:
                city.AdmiredUntil[building.Id] = city.Now + AdmirationTime + Perk.AmountFor(owner, owner.Player, Perk.Help);
                break;
        }
    }

    /// <summary>Gives the player a chest as thanks for helping: always for the first help, and later only sometimes.</summary>
    public static void Thank(Turn helper)
    {
        if (helper.Shared<HelpGiven>(helper.PlayerId).To.Count == 0 || helper.Chance.Next(HelpsPerChest) == 0)
            helper.City.HelpChests++;
        if (helper.City.HelpChests > 0)
            helper.Responses.Add(
                new ResponseTreasureServiceSpawnTreasure { ResponseData = [new TreasureVO { type = "neighbourly_help" }] });
    }

    public static List<RewardVO> OpenChest(Turn turn)
    {
        if (turn.City.HelpChests == 0)
            throw new RefusalException("Nothing to open", "No such chest waits for you.");
        turn.City.HelpChests--;
        return turn.Give(Reward.Chest("neighbourly_help"));
    }

    /// <summary>
    /// Returns what the notice about a neighbour's help offers the player: to help back, to visit the neighbour, or nothing
    /// (null).
    /// </summary>
    public static AbstractNotificationStateVO? ReturnOf(Turn turn, int neighbour) =>
        CooldownOf(turn, turn.PlayerId, neighbour) > 0 ? new NotificationVisitVO()
        : ReturnTimeOf(turn, turn.PlayerId, neighbour) is > 0 and var seconds ? new NeighborlyHelpBackVO { countDown = seconds }
        : null;

    public static void Remember(Turn turn, int helper, int helped) => turn.Shared<HelpGiven>(helper).To[helped] = turn.Now;

    /// <summary>
    /// Returns how long a construction takes. If neighbours have helped the builders, it is shorter, and one help is used up.
    /// </summary>
    public static int Shorten(City city, int seconds)
    {
        if (city.HelpedBuilders == 0 || seconds < ShortestHelped)
            return seconds;
        city.HelpedBuilders--;
        return seconds - (int)(seconds * BuildersShare);
    }

    private static int Remaining(Turn turn, int helper, int helped) =>
        turn.Shared<HelpGiven>(helper).To.TryGetValue(helped, out var given) ? (int)Math.Max(0, given + Cooldown - turn.Now) : 0;
}
