/*
 * Combines a manipulation's value with the original whole number; the result can hold a fraction.
 */
namespace Tessary.Client.Game.Model.Manipulations.Properties;

public interface IValueManipulationAction
{
    double ApplyAction(double value, int original);
}
