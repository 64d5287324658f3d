namespace Tessary.World.Features;

internal sealed record BattleSquad(Unit Unit, int Size);

/// <summary>Computes a whole battle, without any moves by the player.</summary>
internal sealed class Battle
{
    private const int MaxRounds = 60;
    private const double Advantage = 1.6, Guard = 0.7;

    private readonly Random chance;

    private Battle(IEnumerable<BattleSquad> player, IEnumerable<BattleSquad> enemy, Random chance)
    {
        this.chance = chance;
        Fighters = [.. player.Select(squad => (squad, true)).Concat(enemy.Select(squad => (squad, false)))
            .Select((each, id) => new Fighter(id, each.squad, each.Item2))];
    }

    public List<Fighter> Fighters { get; }

    public bool IsWon => Fighters.Exists(fighter => fighter is { IsPlayers: true, Alive: > 0 })
        && !Fighters.Exists(fighter => fighter is { IsPlayers: false, Alive: > 0 });

    private bool IsOver => !Fighters.Exists(fighter => fighter is { IsPlayers: true, Alive: > 0 })
        || !Fighters.Exists(fighter => fighter is { IsPlayers: false, Alive: > 0 });

    public static Battle Fight(IEnumerable<BattleSquad> player, IEnumerable<BattleSquad> enemy, Random chance)
    {
        var battle = new Battle(player, enemy, chance);
        for (var round = 1; round <= MaxRounds && !battle.IsOver; round++)
            battle.FightRound(round);
        return battle;
    }

    private void FightRound(int round)
    {
        foreach (var fighter in Fighters.OrderBy(each => each.Unit.Weight).ThenBy(_ => chance.Next()).ToList())
        {
            // Troops for close combat must first reach the enemy, which takes light ones one round and all others two.
            var isNear = Units.RangeOf(fighter.Unit) > 1 || round > (fighter.Unit.Weight > 1 ? 2 : 1);
            if (fighter.Alive > 0 && isNear && TargetOf(fighter) is { } target)
                Strike(fighter, target);
        }
    }

    private Fighter? TargetOf(Fighter fighter) => Fighters
        .Where(other => other.IsPlayers != fighter.IsPlayers && other.Alive > 0)
        .OrderByDescending(other => Factor(fighter.Unit, other.Unit)).ThenBy(other => other.HitPoints)
        .FirstOrDefault();

    private void Strike(Fighter fighter, Fighter target) => target.HitPoints = Math.Max(
        0, target.HitPoints - fighter.Alive * fighter.Unit.Damage * Factor(fighter.Unit, target.Unit) * (0.9
            + 0.2 * chance.NextDouble()));

    private static double Factor(Unit unit, Unit target) =>
        (Units.IsStrongAgainst(unit, target) ? Advantage : 1) * (Units.IsStrongAgainst(target, unit) ? Guard : 1);

    internal sealed class Fighter(int id, BattleSquad squad, bool isPlayers)
    {
        public int Id => id;

        public Unit Unit => squad.Unit;

        public int Size => squad.Size;

        public bool IsPlayers => isPlayers;

        public double HitPoints { get; set; } = (double)squad.Size * squad.Unit.HitPoints;

        public int Alive => (int)Math.Ceiling(HitPoints / squad.Unit.HitPoints);
    }
}
