/*
 * Gives read access to a phase by base name, possibly null.
 */
namespace Tessary.Client.Game.Research.Wonders;

public interface IAncientWondersModelGetter
{
    IPhase? GetPhase(string baseName);
}
