namespace Tessary.World.Features;

/// <summary>What neighbours do for each other, once a day for each pair.</summary>
internal static class Helping
{
    /// <summary>The effects by which the client knows the help.</summary>
    public const int CultureEffect = 901, BuildersEffect = 902;

    private const int Cooldown = 23 * 3600, AdmirationTime = 8 * 3600, MaxOffers = 3, BonusFactor = 2;

    /// <summary>The seconds until the one may help the other again.</summary>
    public static int CooldownOf(Turn turn, int helper, int helped) => Remaining(turn, helper, helped);

    /// <summary>The seconds in which help is paid double, because the other has helped first.</summary>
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

    /// <summary>Carries the help out for the owner, and nothing else.</summary>
    public static void Apply(Turn owner, Building building)
    {
        var city = owner.City;
        switch (building.Blueprint.Role)
        {
            case Role.TownHall:
                Treasury.Receive(city, "money", Math.Max(40, Treasury.CapsOf(city)["money"] / 50));
                break;
            case Role.WorkerHut:
                city.HelpedBuilders = Math.Min(city.HelpedBuilders + 1, building.Blueprint.Level);
                break;
            default:
                city.AdmiredUntil[building.Id] = city.Now + AdmirationTime + Perk.AmountFor(owner, owner.Player, Perk.Help);
                break;
        }
    }

    public static void Remember(Turn turn, int helper, int helped) => turn.Shared<HelpGiven>(helper).To[helped] = turn.Now;

    /// <summary>A tenth of the work is done by a neighbour, if one has offered to.</summary>
    public static int Shorten(City city, int seconds)
    {
        if (city.HelpedBuilders == 0 || seconds == 0)
            return seconds;
        city.HelpedBuilders--;
        return seconds - seconds / 10;
    }

    private static int Remaining(Turn turn, int helper, int helped) =>
        turn.Shared<HelpGiven>(helper).To.TryGetValue(helped, out var given) ? (int)Math.Max(0, given + Cooldown - turn.Now) : 0;
}
