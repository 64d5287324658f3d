namespace Tessary.Client.Game.Hud.Settings;

public sealed class SettingsUpdateShowPremiumConfirmationSettingCommand : Command<bool>;

public sealed class SettingsUpdateShouldPopupOnDiplomacyLeaveAppearCommand : Command<bool>;

public sealed class SetSoundEffectsSettingCommand : Command<bool>;

public sealed class SetMusicSettingCommand : Command<bool>;

public sealed class SetGraphicsFxSettingCommand : Command<bool>;

public sealed class SetSetBuildingMovementWarningSettingCommand : Command<bool>;

public sealed class SetEnableAutomaticUnifyWorkshopProductionCommand : Command<bool>;

public sealed class SetEnableAutomaticUnifyManufactoryProductionSettingCommand : Command<bool>;

/// <summary>Requests the address of the support page. The argument is the make and model of the player's device.</summary>
public sealed class RequestSupportUrlCommand : Command<string>;

public sealed class OpenPrivacyWebPageCommand : Command;
