using Tessary.Client.Core.Api.Records;
using Tessary.Client.Core.Frame.Startup;

namespace Tessary.Client.Game.Fellowships;

[After(typeof(OwnPlayerStartupParser))]
public sealed class OwnGuildParser(IOwnGuildManipulator manipulator) : IStartupParser
{
    public void Parse(StartupVO startup) => manipulator.SetInitialGuild(startup.guild);
}
