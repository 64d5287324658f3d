using Tessary.Client.Core.Content.Assets;

namespace Tessary.Client.Core.Frame.Memory;

public interface ILowMemoryDataProvider
{
    /// <summary>Decided once, by the machine's memory.</summary>
    AssetResolution GetAssetResolution();

    VisitingEscalationLevel GetVisitedCityStartLoadingLevel();

    /// <summary>Counted since the last login.</summary>
    int GetNumberOfLowMemoryWarningsThisSession();
}
