using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Core.Frame.Startup;

[After(typeof(CoreModelsStartupParser))]
public sealed class OwnPlayerStartupParser(IOwnPlayerModelSetters ownPlayer) : IStartupParser
{
    public void Parse(StartupVO startup)
    {
        ownPlayer.SetUserData(startup.user_data);
        if (startup.privacyVO is { } privacy)
            ownPlayer.IsNameChangeable = privacy.isNameChangeable;
    }
}
