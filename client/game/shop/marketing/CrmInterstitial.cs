using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Devices;

namespace Tessary.Client.Game.Shop.Marketing;

/// <summary>A marketing message that appears in a window at certain moments, for example after the login.</summary>
public interface ICrmInterstitial
{
    /// <summary>Whether the pictures are being downloaded.</summary>
    bool IsDownloading { get; set; }

    string TargetId { get; }

    IReadOnlyList<string> DisplayPoints { get; }

    ICrmCallToAction? CallToAction { get; }

    /// <summary>Interstitials with a higher priority are shown first.</summary>
    int Priority { get; }

    /// <summary>Whether the interstitial may be shown at the given time.</summary>
    bool IsValidAt(DateTime time);

    Texture? DownloadedInterstitalImage { get; }

    /// <summary>The texts, pictures and buttons of the interstitial, or null if it has only a single picture.</summary>
    ICrmScreen? DynamicCrmScreen { get; }

    /// <summary>The address of the picture, for an interstitial that has only a single picture.</summary>
    string? GetContentForMobileDeviceType();

    void SetInterstitialImage(Texture image);
}

public sealed class CrmInterstitial(Crm3InterstitialVO vo) : ICrmInterstitial
{
    private const string TABLET_CONTENT_KEY = "tablet", PhoneContentKey = "phone";

    /// <summary>Always false. Only <see cref="ToString"/> reads it.</summary>
    public bool IsShowing { get; }

    public bool IsDownloading { get; set; }

    public string TargetId => vo.targetId;

    public IReadOnlyList<string> DisplayPoints { get; } = vo.displayPoints ?? [];

    public ICrmCallToAction? CallToAction { get; } = vo.cta is null ? null : new CrmCallToAction(vo.cta);

    public int Priority => vo.priority;

    public Texture? DownloadedInterstitalImage { get; private set; }

    public ICrmScreen? DynamicCrmScreen { get; } = vo.screen is null ? null : new CrmScreen(vo);

    public bool IsValidAt(DateTime time)
    {
        var seconds = new DateTimeOffset(time).ToUnixTimeSeconds();
        return vo.validFrom <= seconds && seconds < vo.validTo;
    }

    public string? GetContentForMobileDeviceType() =>
        vo.contents?.GetValueOrDefault(DevicePropertiesHelper.IsTablet() ? TABLET_CONTENT_KEY : PhoneContentKey);

    public void SetInterstitialImage(Texture image) => DownloadedInterstitalImage = image;

    public override string ToString() =>
        $"IsShowing: {IsShowing}, Target {TargetId}, DisplayPoints {DisplayPoints.FirstOrDefault()}, Priority {Priority}, "
        + $"Contents {GetContentForMobileDeviceType()}";
}
