/*
 * Gives every city a kettle for the cauldron's state, empty at first.
 */
namespace Tessary.World.Features;

partial class City
{
    public Kettle Kettle { get; set; } = new();
}
