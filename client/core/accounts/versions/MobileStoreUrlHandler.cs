namespace Tessary.Client.Core.Accounts.Versions;

/// <summary>Opens the game's page in the app store.</summary>
public interface IMobileStoreUrlHandler
{
    void ShowRating();

    void OpenStore();
}

/// <summary>Desktop systems have no app store, so both methods open the game's web page.</summary>
public sealed class DesktopStoreHandler : IMobileStoreUrlHandler
{
    private const string StoreWebUrl = "https://www.tessary.example/download";

    public void ShowRating() => OpenStore();

    public void OpenStore() => Stage.Current.Get<HostDevice>().OpenAddress(StoreWebUrl);
}
