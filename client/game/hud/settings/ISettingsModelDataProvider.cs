using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Hud.Settings;

public interface ISettingsModelDataProvider
{
    /// <summary>The settings shared with the server, to be sent back whole; null outside a session.</summary>
    SettingsVO? GetCurrentSettingsAsVO();

    bool ShouldShowDiamondConfirmation();

    bool ShouldShowSetBuildingConfirmation();

    bool ShouldPlayMusic();

    bool ShouldPlaySfx();

    bool ShouldShowPopupOnDiplomacyLeaveAppear();

    string GetFacebookUrl();

    string GetYoutubeUrl();

    string GetInstagramUrl();

    bool ShouldShowGraphicsFx();

    bool ShouldEnableAutomaticUnifyWorkshopProduction();

    bool ShouldEnableAutomaticUnifyManufactoryProduction();
}
