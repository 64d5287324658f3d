namespace Tessary.Client.Core.Accounts.Versions;

/// <summary>Leads to the game's page in the store it came from.</summary>
public interface IMobileStoreUrlHandler
{
    void ShowRating();

    void OpenStore();
}

/// <summary>A desktop has no store app and no review prompt, so both lead to the game's web page.</summary>
public sealed class DesktopStoreHandler : IMobileStoreUrlHandler
{
    private const string StoreWebUrl = "https://www.tessary.example/download";

    public void ShowRating() => OpenStore();

    public void OpenStore() => Stage.Current.Get<HostDevice>().OpenAddress(StoreWebUrl);
}
