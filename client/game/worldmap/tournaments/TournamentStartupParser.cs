/*
 * Hands the province unlock time from the startup data to the tournament model as its total
 * upgrade time.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Startup;

namespace Tessary.Client.Game.WorldMap.Tournaments;

public sealed class TournamentStartupParser(ITournamentManipulator tournament) : IStartupParser
{
    public void Parse(StartupVO startup) =>
        tournament.SetTotalTournamentProvinceUpgradeTime(startup.tournamentProvinceUnlockTime);
}
