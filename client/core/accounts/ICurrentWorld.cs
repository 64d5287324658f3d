namespace Tessary.Client.Core.Accounts;

public interface ICurrentWorld : IServer
{
    IWorld World { get; }

    bool NeedsRaceSelection { get; }
}
