namespace Tessary.Client.Engine.Ui.Progress;

/// <summary>The line above a progress bar. It shows either a message or the product that is being made.</summary>
public class ProgressInfoComponent : Component
{
    [Wired] private readonly Node messageInfo = null!, productInfo = null!;
    [Wired] private readonly Text messageText = null!, productNameText = null!;
    [Wired] private readonly Image image = null!;

    public Sprite? RevenueIcon { set => image.Sprite = value; }

    public string ProductName { set => productNameText.Text = value; }

    public string Message { set => messageText.Text = value; }

    [Wired]
    protected Text? RevenueText { get; private set; }

    public void ShowMessageInfo() => Show(product: false);

    public void ShowProductInfo() => Show(product: true);

    private void Show(bool product)
    {
        productInfo.SetActive(product);
        messageInfo.SetActive(!product);
    }
}
