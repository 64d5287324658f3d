/*
 * Fits the decay tooltip to the resource set on display. UpdateCurrentSetId lets the first good
 * stand for the whole set: its membership gives the name and its rate the percentage, so the text
 * is right only if the set's goods decay alike. Initialize supplies the providers and has to run
 * first.
 */
using Tessary.Client.Game.Hud.Tooltips;

namespace Tessary.Client.Game.Resources.Infos;

/// <summary>A button that tells how fast sentient or ascended goods decay. Hidden for standard goods.</summary>
public sealed class DecayingGoodsTooltipMediator : Component
{
    [Wired] private readonly Button button = null!;
    [Wired] private readonly TextTooltip textTooltip = null!;

    private IResourceDecayDataProvider decay = null!;
    private IGoodsInfoDataProvider goods = null!;
    private IResourceModelDataProvider resources = null!;

    public void UpdateCurrentSetId(ResourceSetId setId)
    {
        // The pattern rejects null as well as an empty list; the button then keeps its previous
        // state.
        if (goods.GetGoodsInfosForResourceSet(setId) is not [var first, ..])
        {
            ErrorTracking.RecordException(
                "DecayingTooltipResourceSetIDHasNoEntires", $"The selected ResourceSetID {setId} has no elements!");
            return;
        }

        var type = first.GetResourceType();
        var name = resources.IsResourceInResourceSet(type, ResourceSetId.SENTIENT_GOODS) ? this._("Sentient Goods")
            : resources.IsResourceInResourceSet(type, ResourceSetId.ASCENDED_GOODS) ? this._("Ascended Goods")
            : "";
        // The name is empty for goods that are neither sentient nor ascended, which hides the
        // button even if they decay.
        Node.SetActive(name.Length > 0 && decay.IsResourceDecaying(type));
        // Assigning replaces the handler, so repeated calls don't stack up.
        button.OnClick = textTooltip.ShowTooltip;
        textTooltip.SetParam(this._(
            "DECAYINGGOODS|%s decay every night by %s. The Standard Goods you invested will be refunded.",
            name, decay.GetDecayRate(type).AsPercentageBase()));
    }

    [Inject]
    private void Initialize(
        IResourceDecayDataProvider rates, IGoodsInfoDataProvider goodsInfos, IResourceModelDataProvider model)
    {
        decay = rates;
        goods = goodsInfos;
        resources = model;
    }
}
