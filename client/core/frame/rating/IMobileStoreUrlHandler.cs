namespace Tessary.Client.Core.Frame.Rating;

/// <summary>Leads to the game's page in the store it came from.</summary>
public interface IMobileStoreUrlHandler
{
    void ShowRating();

    void OpenStore();
}
