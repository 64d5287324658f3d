/*
 * One snapshot of the cauldron: its phase and the time left in it.
 */
namespace Tessary.Client.Game.Spire.Cauldron;

public interface ICauldronData
{
    CauldronState State { get; }

    RemainingTime TimeUntilNextState { get; }
}
