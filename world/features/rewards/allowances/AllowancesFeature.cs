namespace Tessary.World.Features;

/// <summary>Gives rewards that are paid in ten daily parts. The first part is due immediately.</summary>
internal sealed class AllowancesFeature : Feature
{
    private const int Day = 86_400, Days = 10;

    public override void Hear(Turn turn, Deed deed)
    {
        if (deed is Gained { Type: Reward.OfEveryDay } gained)
            turn.City.Allowances.Add(new Allowance(gained.Id, gained.Amount, Days, turn.Now));
    }

    public override void CatchUp(Turn turn)
    {
        foreach (var (index, allowance) in turn.City.Allowances.Index().ToList())
        {
            var days = (int)Math.Min((turn.Now - allowance.Next) / Day + 1, allowance.DaysLeft);
            if (turn.Now < allowance.Next || days < 1)
                continue;
            Treasury.Receive(turn.City, allowance.Resource, allowance.Amount * days);
            turn.City.Allowances[index] = allowance with
            {
                DaysLeft = allowance.DaysLeft - days,
                Next = allowance.Next + days * Day,
            };
        }

        turn.City.Allowances.RemoveAll(allowance => allowance.DaysLeft == 0);
    }
}
