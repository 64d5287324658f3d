/*
 * Holds the requests and responses for mobile login, registration, logout, version checks and
 * tracking, plus the worlds a player can enter. The fields suggest a path in steps: a master login
 * returns a mid and the worlds, a game login sends a worldId with a mid and gets back a sid, and
 * the race and logout requests then carry a sid. The classes are plain data, so the caller has to
 * keep that order and pass the values along.
 */
#nullable disable

namespace Tessary.Api.Records;

/// <summary>
/// Gives refCampaign and race to the registration requests and to some of the master logins.
/// MobileMasterAppleLoginRequestVO derives straight from AbstractVO, so it has neither field.
/// </summary>
public class AbstractRegistrationRequestVO : AbstractVO { public string refCampaign, race; }

public sealed class AppleRegistrationRequestVO : AbstractRegistrationRequestVO { public string token, email, subId; }

public sealed class FacebookRegistrationRequestVO : AbstractRegistrationRequestVO
{
    public string token;
    public bool isLimitedLogin;
}

public sealed class GuestRegistrationRequestVO : AbstractRegistrationRequestVO { public string password; }

public sealed class MobileMasterFacebookLoginRequestVO : AbstractRegistrationRequestVO
{
    public string token;
    public bool isLimitedLogin;
}

public sealed class MobileMasterLoginRequestVO : AbstractRegistrationRequestVO { public string username, password; }

/// <summary>
/// Names a world along with the token, which the password and Facebook master logins do not.
/// </summary>
public sealed class MobileMasterTokenLoginRequestVO : AbstractRegistrationRequestVO { public string token, worldId; }

public sealed class LoginWorldVO : AbstractVO
{
    /// <summary>
    /// The worldId of a game login request is a string and so has the type of id, not of numericId.
    /// </summary>
    public string id;
    public int numericId;
    public string name, url;
    public int startedAt;
    public bool register, login, best, premiumWorld;
    public int rank, update;
    public string constraintWorlds, description;
    public int userLimit, logLevel;
}

public sealed class MobileGameLoginRequestVO : AbstractVO { public string worldId, mid; }

/// <summary>
/// The sid delivered here is what MobileGameRaceRequestVO asks for, so a player for whom
/// raceSelected is false can choose a race after this response.
/// </summary>
public sealed class MobileGameLoginResponseVO : AbstractVO
{
    public bool raceSelected;
    public string csrfToken, sid, currentEventSubType;
}

public sealed class MobileGameLogoutRequestVO : AbstractVO { public string sid; }

public sealed class MobileGameRaceRequestVO : AbstractVO { public string sid, race; }

public sealed class MobileGameRaceResponseVO : AbstractVO { public string race; }

public sealed class MobileLogoutResponseVO : AbstractVO { public bool tracked; }

public sealed class MobileMasterAppleLoginRequestVO : AbstractVO { public string token, email, subId; }

public sealed class MobileMasterLoginResponseVO : AbstractVO
{
    public int playerId;
    public string username;
    public bool isGuest;
    public List<LoginWorldVO> worlds;
    /// <summary>
    /// Holds plain strings while worlds holds full records, so the url or the login flag of a world
    /// has to be read from worlds.
    /// </summary>
    public List<string> playerWorlds;
    public string mid, cid;
    public bool hasAccount, acceptedAdjust;
}

public sealed class MobileMasterLogoutRequestVO : AbstractVO { public string mid; }

public sealed class MobileMasterReLoginRequestVO : AbstractVO { public string mid; }

public sealed class MobileMasterStoreIdfvRequestVO : AbstractVO { public string identifierForVendor, mid; }

public sealed class MobileMasterTrackAbSplitRequestVO : AbstractVO { public string testId, testGroup; }

public sealed class MobileMasterTrackIdfaOsOptinRequestVO : AbstractVO { public string action, mid; }

/// <summary>
/// Is text despite a name that sounds like a flag, and unlike the opt-in request it carries no mid.
/// </summary>
public sealed class MobileMasterTrackPermissionChangeRequestVO : AbstractVO { public string askForPermission; }

public sealed class MobileMasterTrackStartupRequestVO : AbstractVO { public string step; }

/// <summary>
/// Returns a mid like the master login response does, but a single world in place of a list.
/// </summary>
public sealed class MobileRegistrationResponseVO : AbstractVO
{
    public int playerId;
    public string name, mid;
    public LoginWorldVO world;
}

public sealed class MobileVersionRequestVO : AbstractVO { public string version; }

public sealed class MobileVersionResponseVO : AbstractVO
{
    public string backendVersion;
    public bool forceUpdate;
    public string backendHash;
    public Dictionary<string, string> staticFiles;
    public bool staticDataReductionFeatureFlag;
    public string cdnUrl;
}
