/*
 * Pairs a map point's id with its state, both read-only.
 */
namespace Tessary.Client.Game.Spire;

public interface ISpireMapPoint
{
    int Id { get; }

    SpirePointState StatePointState { get; }
}
