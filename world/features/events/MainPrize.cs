namespace Tessary.World.Features;

/// <summary>The main prize of an event, which players win part by part: a building set, or one building that can grow.</summary>
internal sealed record MainPrize(string Type, string Building, string? EvolveItem, Reward[] Parts)
{
    private const string OfMainPrize = "main_prize";

    /// <summary>A placeholder for one part of the main prize. <see cref="Resolve"/> replaces it with the real reward.</summary>
    public static Reward Part(int number) => new(OfMainPrize, $"{number}");

    public static MainPrize Of(Theme theme)
    {
        if (Array.Find(BuildingSet.All, set => set.Id == theme.Id) is not { } set)
        {
            var item = EvolveItemOf(theme.EvolvingBuilding)!;
            return new(
                "evolution", NameOf(theme.EvolvingBuilding), item, [Reward.Building(theme.EvolvingBuilding), Reward.Item(item)]);
        }

        var items = set.Members.Select(member => EvolveItemOf(member.Design)).OfType<string>().ToList();
        return new(
            "set", NameOf(set.Members[0].Design), items.FirstOrDefault(),
            [.. set.Members.Select(member => Reward.Building(member.Design)), .. items.Select(item => Reward.Item(item))]);
    }

    /// <summary>The main prize of the player's current or last event.</summary>
    public static MainPrize Of(Turn turn) => Of(Theme.Find(turn.Calendar.Find(turn.City.EventPlay.Occasion).SubType)!);

    /// <summary>
    /// Replaces a placeholder made by <see cref="Part"/> with the real reward. If the main prize has too few parts, the reward is
    /// its last part.
    /// </summary>
    public Reward Resolve(Reward reward) =>
        reward.Type == OfMainPrize ? Parts[Math.Min(int.Parse(reward.Id), Parts.Length - 1)] : reward;

    private static string? EvolveItemOf(string design) => Blueprints.Get(People.Both[0], design).Design.EvolveItem;

    private static string NameOf(string design) => Reward.NameOf(People.Both[0], design);
}
