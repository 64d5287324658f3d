namespace Tessary.World.Features;

internal static class SpireStateService
{
    public static void GetState(Turn turn, RequestSpireStateServiceGetState _) =>
        turn.Responses.Add(new ResponseSpireStateServiceUpdateState { ResponseData = SpireRecords.StateOf(turn) });
}
