using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Fellowships;

[After(typeof(OwnPlayerStartupParser))]
public sealed class OwnGuildParser(IOwnGuildManipulator manipulator) : IStartupParser
{
    public void Parse(StartupVO startup) => manipulator.SetInitialGuild(startup.guild);
}
