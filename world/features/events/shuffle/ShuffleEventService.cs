namespace Tessary.World.Features;

internal static class ShuffleEventService
{
    public static ShuffleEventVO GetOverview(Turn turn, RequestShuffleEventServiceGetOverview _)
    {
        ShuffleEvents.Current(turn);
        return ShuffleEvents.Describe(turn);
    }

    public static ShuffleEventVO Shuffle(Turn turn, RequestShuffleEventServiceShuffle _)
    {
        var board = ShuffleEvents.Current(turn);
        if (!board.CanShuffle)
            throw new RefusalException("Already shuffled", "They have been shuffled already.");
        board.Mix(turn.Chance);
        return ShuffleEvents.Describe(turn);
    }

    public static ChestRewardGroupVO OpenPackage(Turn turn, RequestShuffleEventServiceOpenPackage request) =>
        ShuffleEvents.Open(turn, request.positionId);
}
