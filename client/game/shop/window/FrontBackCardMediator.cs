namespace Tessary.Client.Game.Shop.Window;

/// <summary>The two sides of what is sold.</summary>
public sealed class FrontBackCardMediator : Component
{
    [Wired] private readonly AbstractProductCard frontCard = null!;
    [Wired] private readonly AbstractProductCard? backCard;

    public IEnumerable<AbstractProductCard> Cards => backCard is null ? [frontCard] : [frontCard, backCard];
}
