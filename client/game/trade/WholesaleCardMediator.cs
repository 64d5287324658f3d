using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Hud.FlyingIcons;
using Tessary.Client.Game.Hud.Sounds;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Trade;

/// <summary>An offer of the wholesaler.</summary>
public sealed class WholesaleCardMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly ButtonComponent button = null!;
    [Wired] private readonly DesaturateShaderGroup card = null!;
    [Wired] private readonly Image icon = null!;
    [Wired] private readonly Text amount = null!, stock = null!;
    [Wired] private readonly Template flyingIcon = null!;

    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly IResourceSpriteResolver sprites = null!;
    [Inject] private readonly UIFlyingBlimpCommand fly = null!;
    [Inject] private readonly PlayButtonSoundCommand playSound = null!;

    private TradeOffer? offer;

    public void UpdateView(TradeOffer shown)
    {
        offer = shown;
        icon.Sprite = sprites.GetSpriteForResource(shown.OfferedResource.Type);
        amount.Text = shown.OfferedResource.AsFormattedAmount();
        stock.Text = this._("TRADER|You have %s", resources.GetResourceByType(shown.OfferedResource.Type).AsFormattedAmount());
        button.SetIcon(sprites.GetSpriteForResource(shown.RequestedResource.Type));
        button.SetText(shown.RequestedResource.AsFormattedAmount());
        SetState(resources.HasEnoughResourceFor(shown.RequestedResource));
    }

    public void SetState(bool active)
    {
        button.SetButtonActive(active);
        card.Desaturate(!active);
    }

    /// <param name="buy">Called with the offer's id when the player clicks the button.</param>
    public void SetButtonAction(Action<int> buy) => button.OverwriteOnClickListener(() =>
    {
        if (offer is null)
            return;
        fly.Execute(new UIFlyingBlimpParameter(flyingIcon, icon.Node)
        {
            IconSprite = icon.Sprite,
            BlimpText = offer.OfferedResource.AsFormattedAmount(),
        });
        playSound.Execute(ButtonClickType.TRADE);
        buy(offer.Id);
    });

    [Inject]
    private void Listen(ResourcesUpdateSignal stockChanged) => Subscribe(stockChanged, _ =>
    {
        if (offer is not null)
            UpdateView(offer);
    });
}
