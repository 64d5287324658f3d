/*
 * Looks up a phase by base name; callers must handle null.
 */
namespace Tessary.Client.Game.Research.Wonders;

public interface IAncientWondersDataProvider
{
    IPhase? GetPhase(string baseName);
}
