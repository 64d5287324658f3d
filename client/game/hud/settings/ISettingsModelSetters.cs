using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Hud.Settings;

/// <summary>Sends nothing: whoever changes a shared setting sends the record.</summary>
public interface ISettingsModelSetters
{
    void SetSharedSettings(SettingsVO settings);

    /// <summary>Shared with the server; has no effect outside a session.</summary>
    void SetShowDiamondConfirmation(bool show);

    /// <inheritdoc cref="SetShowDiamondConfirmation"/>
    void SetShouldPopupOnDiplomacyLeaveAppear(bool show);

    void SetShouldPlaySoundEffects(bool play);

    void SetShouldPlayMusic(bool play);

    void SetShowSetBuildingConfirmation(bool show);

    void SetShouldShowGraphicsFx(bool show);

    void SetShouldEnableAutomaticUnifyWorkshopProduction(bool enable);

    void SetShouldEnableAutomaticUnifyManufactoryProduction(bool enable);
}
