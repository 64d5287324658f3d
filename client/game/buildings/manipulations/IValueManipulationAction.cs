/*
 * Computes a changed number from the change's value and the original.
 */
namespace Tessary.Client.Game.Buildings.Manipulations;

public interface IValueManipulationAction
{
    double ApplyAction(double value, int original);
}
