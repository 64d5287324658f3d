namespace Tessary.Client.Core.Frame.Rating;

public interface IMobileStoreUrlHandler
{
    void OpenStore();
}
