using Tessary.Api.Records;

namespace Tessary.Client.Game.Shop.Marketing;

/// <summary>The contents of a marketing window: a text, picture or button for each of the window's slots.</summary>
public interface ICrmScreen
{
    /// <summary>Identifies the window that shows the contents.</summary>
    string Id { get; }

    /// <summary>
    /// The data of each slot, by the slot's name: <see cref="CrmScreenButtonData"/>, <see cref="CrmImageData"/>, a text, or null
    /// for an unknown kind of data.
    /// </summary>
    IReadOnlyDictionary<string, object?> Components { get; }

    bool AreImagesDownloaded();

    /// <summary>A new list with the addresses of all pictures that have not been downloaded yet.</summary>
    List<string> GetImagesToDownload();

    void SetDownloadedImage(string url, Texture texture);

    Texture? GetDownloadedImage(string url);
}

public sealed record CrmScreenButtonData(int ButtonIndex, string? Caption, ICrmCallToAction CallToAction, string DisplayPoint);

public sealed record CrmImageData(string Url, ICrmScreen Screen);

public sealed class CrmScreen : ICrmScreen
{
    private readonly Dictionary<string, object?> components = [];
    private readonly Dictionary<string, Texture?> images = [];

    public CrmScreen(Crm3InterstitialVO interstitial)
    {
        Id = interstitial.screen.id;
        foreach (var (slot, component) in interstitial.screen.components ?? [])
        {
            components[slot] = component switch
            {
                CrmScreenButtonComponentVO button => new CrmScreenButtonData(
                    button.buttonIndex, button.caption, new CrmCallToAction(button.cta),
                    interstitial.displayPoints?.FirstOrDefault() ?? CrmDisplayPoint.INSTANT),
                CrmScreenImageComponentVO image => AddImage(UrlValidator.ValidateUrl(image.value)),
                CrmScreenKeyValueComponentVO text => text.value,
                _ => null,
            };
        }
    }

    public string Id { get; }

    public IReadOnlyDictionary<string, object?> Components => components;

    public bool AreImagesDownloaded() => images.Values.All(image => image is not null);

    public List<string> GetImagesToDownload() => [.. images.Where(image => image.Value is null).Select(image => image.Key)];

    public void SetDownloadedImage(string url, Texture texture) => images[url] = texture;

    public Texture? GetDownloadedImage(string url) => images.GetValueOrDefault(url);

    private CrmImageData AddImage(string url)
    {
        images[url] = null;
        return new CrmImageData(url, this);
    }
}
