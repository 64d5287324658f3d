/*
 * Keeps the asset resolution and the number of low memory warnings, and derives from both how
 * another player's city starts loading. LowMemoryController adds the warnings, and Invalidate
 * starts the count again.
 */
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Frame.Devices;

namespace Tessary.Client.Core.Frame.Memory;

public interface ILowMemoryDataProvider
{
    /// <summary>Depends on the device's memory, and does not change while the program is running.</summary>
    AssetResolution GetAssetResolution();

    VisitingEscalationLevel GetVisitedCityStartLoadingLevel();

    int GetNumberOfLowMemoryWarningsThisSession();
}

public sealed class LowMemoryModel(ISystemMemoryInfoDataProvider memory) : InvalidatableModel, ILowMemoryDataProvider
{
    /// <summary>
    /// Read from the device once, at construction; neither warnings nor Invalidate change it.
    /// </summary>
    private readonly AssetResolution assetResolution =
        memory.IsLowMemoryDevice() ? AssetResolution.Lowest : AssetResolution.Highest;
    private int numberOfWarningsThisSession;

    public AssetResolution GetAssetResolution() => assetResolution;

    public int GetNumberOfLowMemoryWarningsThisSession() => numberOfWarningsThisSession;

    /// <summary>
    /// One warning is enough: a device with the highest resolution gets LoadUsualCity at 0 warnings
    /// and ForceLowEndGraphics from 1 on, until Invalidate sets the count back to 0.
    /// </summary>
    public VisitingEscalationLevel GetVisitedCityStartLoadingLevel() =>
        numberOfWarningsThisSession > 0 || assetResolution == AssetResolution.Lowest
            ? VisitingEscalationLevel.ForceLowEndGraphics
            : VisitingEscalationLevel.LoadUsualCity;

    public void ReceivedLowMemoryWarning() => numberOfWarningsThisSession++;

    public override void Invalidate() => numberOfWarningsThisSession = 0;
}
