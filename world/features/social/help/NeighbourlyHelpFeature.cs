using Tessary.World.Content;

namespace Tessary.World.Features;

internal sealed class NeighbourlyHelpFeature : Feature
{
    private const int Interval = 6 * 3600, MostHelps = 5;

    public override IEnumerable<StaticTables.Table> Tables =>
    [
        StaticTables.Of("effects.EffectConfigs", (EffectConfigVO[])
        [
            Describe(Helping.CultureEffect, "time_limited_help", Role.Culture, 1),
            Describe(Helping.BuildersEffect, "limited_help", Role.WorkerHut, Helping.BuildersShare),
            Describe(Helping.HallEffect, "unlimited_help", Role.TownHall, 1),
        ]),
    ];

    public override IEnumerable<Pool> AddedPools => [Helping.Thanks];

    /// <summary>
    /// Ends effects of help that have run out. While the player plays, a computer-run player sometimes helps the city.
    /// </summary>
    public override void CatchUp(Turn turn)
    {
        var city = turn.City;
        foreach (var (building, end) in city.AdmiredUntil.ToList())
        {
            if (end <= turn.Now || !city.Owns(building))
                city.AdmiredUntil.Remove(building);
        }

        if (turn.Players.FindFellowship(turn.Player.Fellowship) is not { } own || Locals.IsLocal(turn.PlayerId)
            || !turn.IsAsking || city.NextHelp > turn.Now)
            return;
        var isFirst = city.NextHelp == 0;
        city.NextHelp = turn.Now + (isFirst ? 600 : Interval);
        var helper = own.Members.Keys.FirstOrDefault(
            id => Locals.IsLocal(id) && Helping.CooldownOf(turn, id, turn.PlayerId) == 0);
        if (isFirst || helper == 0 || Helping.Offers(city) is not [_, ..] offers)
            return;
        Helping.Apply(turn, offers[(int)(turn.Now / Interval) % offers.Count], helper);
        own.Experience += Progression.ExperiencePerHelp;
        Helping.Remember(turn, helper, turn.PlayerId);
    }

    public override IEnumerable<EffectVO> Effects(Turn turn)
    {
        var city = turn.City;
        foreach (var (building, end) in city.AdmiredUntil)
            yield return new EffectVO
            {
                confId = Helping.CultureEffect,
                ownerId = $"{building}",
                level = 1,
                remainingTime = (int)(end - turn.Now),
                type = "help",
            };
        if (city.HelpedHall > 0)
            yield return new EffectVO
            {
                confId = Helping.HallEffect,
                ownerId = $"{city.Find(Role.TownHall)!.Id}",
                level = city.HelpedHall,
                permanent = true,
                type = "help",
            };
        if (city.HelpedBuilders > 0 && city.Find(Role.WorkerHut) is { } hut)
            yield return new EffectVO
            {
                confId = Helping.BuildersEffect,
                ownerId = $"{hut.Id}",
                level = city.HelpedBuilders,
                type = "help",
            };
    }

    private static EffectConfigVO Describe(int id, string action, Role role, double factor) => new()
    {
        effectId = id,
        action = action,
        modifier = "factor",
        type = "help",
        origins = [],
        targets = [.. Blueprints.NamesOf(role)],
        values = Enumerable.Range(1, MostHelps).ToDictionary(level => level, _ => factor),
    };
}
