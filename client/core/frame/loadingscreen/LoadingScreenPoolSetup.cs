/*
 * Holds one picture pool per playable race and picks the one for the given race. A null race
 * yields null silently, while a race other than elves or humans is also reported.
 */
using Tessary.Client.Core.Accounts;

namespace Tessary.Client.Core.Frame.LoadingScreen;

public sealed class LoadingScreenPoolSetup
{
    public LoadingScreenPool? ElvenLoadingScreens { get; init; }

    public LoadingScreenPool? HumanLoadingScreens { get; init; }

    public LoadingScreenPool? GetPoolForRace(Race? race)
    {
        if (race == Race.Elves)
            return ElvenLoadingScreens;
        if (race == Race.Humans)
            return HumanLoadingScreens;
        if (race is not null)
            ErrorTracking.RecordException(
                "NonPlayerRaceRequestedLoadingScreens", $"There are no loading screens for race \"{race}\".");
        return null;
    }
}
