namespace Tessary.Client.Game.Fellowships.Perks;

public interface IGuildProgressionModelSetter
{
    void SetGuildProgression(IGuildProgression progression);
}
