/*
 * Data holders for the client itself and the account: settings, news, notifications, feature
 * switches, manifests, and the answers to changes of email or password. They are mostly
 * independent of each other; the exceptions are the two unsupported-version records, which share a
 * base, and ManipulationVO, which holds a list of property changes. Flags are plain bools and
 * numbers plain ints, so a value that was left out cannot be told from false or 0.
 */
#nullable disable

namespace Tessary.Api.Records;

/// <summary>
/// Code that catches either kind of version refusal can test for this base, and needs
/// UnsupportedServiceVO just to read the version for the service.
/// </summary>
public class AbstractUnsupportedVO : AbstractVO { public string minClientVersion, message; }

public sealed class UnsupportedClientVO : AbstractUnsupportedVO;

public sealed class UnsupportedServiceVO : AbstractUnsupportedVO { public string minServiceClientVersion; }

public sealed class AmbrinAssignmentVO : AbstractVO { public string testName, groupName; }

public sealed class AvatarVO : AbstractVO { public string id, type, race; public int techSegment, priority; }

/// <summary>Asks the client to call a method of the server.</summary>
public sealed class CallbackVO : AbstractVO { public string service, method; }

public sealed class EmailChangeResponseVO : AbstractVO
{
    /// <summary>
    /// A single text, while the errors for the new address are a list. PasswordChangeResponseVO has
    /// the same shape, but no shared base, so each needs its own handling.
    /// </summary>
    public string passwordError;
    public List<string> newEmailError;
    public bool successful;
}

public sealed class FeatureFlagVO : AbstractVO { public string feature; public int status; }

public sealed class FeatureTechnologyVO : AbstractVO { public string featureId, techId; }

public sealed class FeaturesManifestVO : AbstractVO { public string feature; public Dictionary<string, string> manifest; }

public sealed class FeaturesVO : AbstractVO { public List<string> unlocked; }

public sealed class GlobalNotificationVO : AbstractVO
{
    public int id;
    public string message;
    public int expiresAt;
}

public sealed class IndicatorVO : AbstractVO
{
    public string id;
    public int value;
    public string group;
}

public sealed class LoadingTipsVO : AbstractVO { public List<string> tips; }

/// <summary>
/// Carries the same kind of text map as FeaturesManifestVO, but is labelled by type and nestedPath
/// instead of by a feature. The classes are unrelated, so neither can be passed for the other.
/// </summary>
public sealed class ManifestVO : AbstractVO { public string type, nestedPath; public Dictionary<string, string> manifest; }

public sealed class ManipulatedPropertyVO : AbstractVO
{
    public string property, processor, action;
    public double value;
    /// <summary>
    /// Plain ints that default to 0. Before comparing a time with this range, decide how a bound of
    /// 0 is to be treated.
    /// </summary>
    public int validFrom, validTo;
}

public sealed class ManipulationVO : AbstractVO
{
    public string target, handler;
    public List<ManipulatedPropertyVO> manipulations;
}

public sealed class NewsVO : AbstractVO
{
    public int id;
    public string title, message, buttonText, buttonType, buttonValue, type, theme;
    public bool urgent;
    /// <summary>
    /// A string, unlike the bool urgent above it, so it cannot be used as a condition without
    /// comparing its text.
    /// </summary>
    public string active;
    public int startTime, endTime;
}

public sealed class PasswordChangeResponseVO : AbstractVO
{
    public string passwordError;
    public List<string> newPasswordError;
    public bool successful;
}

public sealed class PerformanceMetricsVO : AbstractVO
{
    public int fps;
    public string vram, city_engine, module, gpu_profile, driver_info;
    public int screen_resolution_x, screen_resolution_y;
}

public sealed class PrivacyVO : AbstractVO
{
    public bool emailConfirmed;
    public int emailConfirmedDiamonds;
    public bool emailRequired, isNameChangeable, newsletterWindow, isPayer;
    public string cmpConsentToken;
    /// <summary>
    /// Can be null as a whole, apart from having no entries, so check it before a lookup.
    /// </summary>
    public Dictionary<string, string> cmpData;
}

public sealed class SettingsVO : AbstractVO
{
    public bool backgroundSound, effectSound;
    public double zoomFactor;
    /// <summary>
    /// Reads false when absent, which is the same as the dialog being switched off. Set every flag
    /// when building settings to send, or an unset one goes out as false.
    /// </summary>
    public bool showPremiumConfirmDialog;
    public int animationSpeedup;
    public string battleQuality, cityQuality;
    public bool showCityOverlays, leaveSpireDiplomacyPopup, drawTechTreeConnections, showUnboostedManufactoryConfirmDialog;
    public bool alwaysUseParallelProductions, alwaysUseParallelManufactories;
}

public sealed class SocketInfoResponseVO : AbstractVO { public string url, token; }

public sealed class SoundSettingsVO : AbstractVO
{
    public string id;
    public double backgroundVolume, addOnsVolume, effectVolume, uiVolume;
    public int addOnsDelay;
}

public sealed class TrackNewsVO : AbstractVO
{
    public string action, type, theme;
    public int tab;
    public bool priority, firstRead;
}

public sealed class UnlockItemVO : AbstractVO { public string name; public bool unlocked; }
