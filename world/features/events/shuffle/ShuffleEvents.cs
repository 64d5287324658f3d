namespace Tessary.World.Features;

/// <summary>The rules of the shuffle board, on which players open closed packages.</summary>
internal static class ShuffleEvents
{
    public const int Price = 18;

    public static ShuffleBoard Current(Turn turn) =>
        EventPlayRules.Current(turn, turn.City.EventPlay.Occasion) is ShuffleTheme
            ? turn.City.ShuffleBoard
            : throw new RefusalException("Event over", "This event has ended.", RefusalException.JustEnded);

    /// <summary>Describes the board to the client, without the contents of closed packages that were not revealed.</summary>
    public static ShuffleEventVO Describe(Turn turn)
    {
        var board = turn.City.ShuffleBoard;
        return new ShuffleEventVO
        {
            canShuffle = board.CanShuffle,
            packages = board.Packages.ConvertAll(package => new ShuffleEventPackageVO
            {
                reward = package.State != ShufflePackage.Hidden || package.IsRevealed
                    ? Content(turn, package).Record(turn.City) : null,
                state = package.State,
                modifiers = [.. package.IsRevealed ? ["revealed"] : Array.Empty<string>(), .. package.IsDoubled
                    ? ["doubled"] : Array.Empty<string>()],
            }),
            openPackageCosts = Resources.Record(EventChest.Currency, Price),
            doubleRewardActive = board.IsDouble,
            dailyReward = new Reward(EventChest.Exclusive, EventChest.Exclusive).Record(turn.City),
            shuffleCount = board.Shuffles,
            // This list must not be empty, because the client would then keep the bonus of the last board.
            additionalPackageRewards = [Reward.Of(EventChest.Payback, board.Bonus).Record(turn.City)],
        };
    }

    public static ChestRewardGroupVO Open(Turn turn, int position)
    {
        var board = Current(turn);
        if (board.Packages.ElementAtOrDefault(position) is not { State: ShufflePackage.Hidden } package)
            throw new RefusalException("Nothing to open", "There is nothing left to open there.");
        Treasury.Pay(turn.City, EventChest.Currency, Price);
        package.State = ShufflePackage.Collected;

        // A special cannot be doubled, so the package after it is doubled instead.
        package.IsDoubled = board.IsDouble && package.Reward.Type != ShuffleBoard.OfSpecial;
        board.IsDouble &= !package.IsDoubled;
        var reward = Content(turn, package);
        var group = new ChestRewardGroupVO { openedChestRewards = [], grandPrizeRewards = [] };
        if (reward.Id == EventChest.Payback)
        {
            reward = Reward.Of(reward.Id, reward.Amount + board.Bonus * (package.IsDoubled ? 2 : 1));
            group.grandPrizeRewards = EventPlayRules.AddPayback(turn, reward.Amount);
            group.openedChestRewards = [reward.Record(turn.City)];
        }
        else if (reward.Type == ShuffleBoard.OfSpecial)
        {
            Apply(turn, board, reward.Id);
            group.openedChestRewards = [reward.Record(turn.City)];
        }
        else
        {
            group.openedChestRewards = turn.Give(reward);
        }

        foreach (var charge in ShuffleTheme.Powers)
            Treasury.Collect(turn.City, charge.Id, 1);
        Tell(turn);
        return group;
    }

    public static void Apply(Turn turn, ShuffleBoard board, string special)
    {
        switch (special)
        {
            case ShuffleBoard.Double:
                board.IsDouble = true;
                break;
            case ShuffleBoard.Reveal:
                board.Look(turn.Chance);
                break;
            default:
                board.LayOut(turn.Chance);
                break;
        }
    }

    public static void Tell(Turn turn) =>
        turn.Responses.Add(new ResponseShuffleEventServiceUpdateShuffleEvent { ResponseData = Describe(turn) });

    /// <summary>
    /// What is in a package, with twice the amount if the package is doubled. The board's bonus is not included.
    /// </summary>
    private static Reward Content(Turn turn, ShufflePackage package)
    {
        var reward = package.Reward.Type == EventChest.Exclusive ? EventPlayRules.ExclusiveOf(turn)! : package.Reward;
        return package.IsDoubled ? reward with { Amount = reward.Amount * 2 } : reward;
    }
}
