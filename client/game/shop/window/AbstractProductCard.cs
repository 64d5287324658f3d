using Tessary.Client.Engine.Ui.Buttons;

namespace Tessary.Client.Game.Shop.Window;

/// <summary>The front or the back of a card in the shop, with a button to buy the product.</summary>
public abstract class AbstractProductCard : SceneObjectWithSignalSubscriber
{
    [Wired] protected readonly ButtonComponent buyButton = null!;

    [Wired] private readonly Image? background;

    public event Action<ICashShopBrixProduct>? OnBuyClickEvent;

    /// <summary>Null on a card that sells nothing.</summary>
    protected ICashShopBrixProduct? Product { get; private set; }

    [field: Inject]
    protected ICashProductsImagesProvider Images { get; private set; } = null!;

    public void UpdateData(ICashShopBrixProduct product)
    {
        Product = product;
        buyButton.SetText(product.LocalizedPrice);
        if (Images.GetSpriteForBackground(product) is { } picture)
            background?.Sprite = picture;
        UpdateProductInformation(product);
    }

    public virtual void UpdateButtonState(bool active) => buyButton.SetButtonActive(active);

    protected abstract void UpdateProductInformation(ICashShopBrixProduct product);

    protected virtual void OnClick()
    {
        if (Product is not null)
            OnBuyClickEvent?.Invoke(Product);
    }

    protected override void OnWake() => buyButton.OverwriteOnClickListener(OnClick);
}
