/*
 * Pairs a map point's id with its state and translates the server's state names. A null or
 * unlisted name is reported and read as Completed, the fallback given to WireNames.
 */
namespace Tessary.Client.Game.Spire;

public sealed record SpireMapPoint(int Id, SpirePointState StatePointState) : ISpireMapPoint
{
    private static readonly WireNames<SpirePointState> Names = new(
        "UnknownSpirePointState", SpirePointState.Completed,
        ("unavailable", SpirePointState.Unavailable), ("available", SpirePointState.Available),
        ("diplomacy", SpirePointState.Diplomacy), ("battle", SpirePointState.Battle), ("rewarding", SpirePointState.Rewarding),
        ("completed", SpirePointState.Completed));

    public static SpirePointState FromString(string? state) => Names.Read(state);
}
