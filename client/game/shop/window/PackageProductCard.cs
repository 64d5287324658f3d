namespace Tessary.Client.Game.Shop.Window;

/// <summary>Shows a package's name, its picture and the number of diamonds in it.</summary>
public sealed class PackageProductCard : AbstractProductCard
{
    [Wired] private readonly Text title = null!, amount = null!;
    [Wired] private readonly Image productImage = null!;

    protected override void UpdateProductInformation(ICashShopBrixProduct product)
    {
        title.Text = product.Title;
        amount.Text = product.PremiumAmount.ToString();
        productImage.Sprite = Images.GetSpriteForProduct(product);
    }
}
