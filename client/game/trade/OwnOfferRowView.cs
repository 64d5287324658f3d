using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Trade;

public sealed class OwnOfferRowView : Component
{
    [Wired] private readonly ResourceSlotView offer = null!, demand = null!;
    [Wired] private readonly OfferRatingView rating = null!;
    [Wired] private readonly ButtonComponent deleteButton = null!;

    public void Show(IResourceInfo offerInfo, IResourceInfo demandInfo, int stars, Action onDelete)
    {
        offer.SetResourceInfo(offerInfo);
        demand.SetResourceInfo(demandInfo);
        rating.SetRating(stars);
        deleteButton.OverwriteOnClickListener(onDelete);
    }
}
