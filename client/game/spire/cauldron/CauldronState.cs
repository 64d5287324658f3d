/*
 * The cauldron's phases, whose numeric values become part of background sprite names.
 */
namespace Tessary.Client.Game.Spire.Cauldron;

public enum CauldronState
{
    Unknown,
    Idle,
    Brewing,
    Studying,
    UsingGoblets,
}
