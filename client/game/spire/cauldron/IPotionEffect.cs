namespace Tessary.Client.Game.Spire.Cauldron;

public interface IPotionEffect
{
    string Name { get; }

    string IconId { get; }
}
