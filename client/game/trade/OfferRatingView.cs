namespace Tessary.Client.Game.Trade;

public sealed class OfferRatingView : Component
{
    private static readonly Color GREYED_OUT = new(0, 0, 0, 0.33f);

    [Wired] private readonly Image[] stars = [];

    public void SetRating(int rating)
    {
        for (var i = 0; i < stars.Length; i++)
            stars[i].Color = i < rating ? Color.White : GREYED_OUT;
    }
}
