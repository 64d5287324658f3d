namespace Tessary.Client.Game.Fellowships;

public interface IGuildMember
{
    int Id { get; }

    string Name { get; }
}
