/*
 * Gives read-only access to the phases of ancient wonders by base name.
 */
namespace Tessary.Client.Game.Buildings.Wonders;

public interface IAncientWondersModelGetter
{
    /// <summary>
    /// Null if no phase is known for the wonder.
    /// </summary>
    IPhase? GetPhase(string baseName);
}
