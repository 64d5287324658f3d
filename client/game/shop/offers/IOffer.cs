namespace Tessary.Client.Game.Shop.Offers;

public interface IOffer
{
    RemainingTime RemainingTime { get; }
}
