/*
 * Fills the signed-in player's model from the start-up data, after the city entities have been
 * parsed.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Game.Social.Players;

[After(typeof(CityEntitiesStartupParser))]
public sealed class OwnPlayerStartupParser(IOwnPlayerModelSetters ownPlayer) : IStartupParser
{
    public void Parse(StartupVO startup)
    {
        ownPlayer.SetUserData(startup.user_data);
        // Without privacy data the flag keeps its value.
        if (startup.privacyVO is { } privacy)
            ownPlayer.IsNameChangeable = privacy.isNameChangeable;
    }
}
