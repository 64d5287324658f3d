/*
 * Requests without parameters, which RoyalPassConfiguration binds to methods of
 * RoyalPassController.
 */
namespace Tessary.Client.Game.Events.RoyalPass;

public sealed class ClaimAllRoyalPassRewardsCommand : Command;

public sealed class ClaimNextGrandPrizeCommand : Command;

public sealed class ClaimNextRoyalPrizeCommand : Command;
