namespace Tessary.Client.Game.Events.RoyalPass;

/// <summary>The royal and the grand prize of one step.</summary>
public sealed class RoyalPassPrizeStepSetMediator : Component
{
    [Wired] private readonly RoyalPassPrizeStepMediator royalPrize = null!, grandPrize = null!;

    public void Setup(RoyalPassPrizeStepSet steps)
    {
        royalPrize.SetupRoyalPrize(steps.RoyalPrize, steps.RoyalPrizeState);
        grandPrize.SetupGrandPrize(steps.GrandPrize, steps.GrandPrizeState);
    }
}
