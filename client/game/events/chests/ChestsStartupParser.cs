/*
 * Passes the unavailable chests known at startup to the model, which ignores null.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Startup;

namespace Tessary.Client.Game.Events.Chests;

public sealed class ChestsStartupParser(IChestsDataManipulator chests) : IStartupParser
{
    public void Parse(StartupVO startup) => chests.SetIdsOfUnavailableChests(startup.idsOfUnavailableChests);
}
