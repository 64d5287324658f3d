namespace Tessary.Client.Game.Shop.Offers;

public interface IOffer
{
    string Id { get; }

    RemainingTime RemainingTime { get; }

    /// <summary>It changes prices or amounts for as long as it lasts.</summary>
    bool IsValueManipulationOffer();
}
