namespace Tessary.Client.Game.Fellowships.Progression;

public interface IGuildProgressionModelSetter
{
    void SetGuildProgression(IGuildProgression progression);
}
